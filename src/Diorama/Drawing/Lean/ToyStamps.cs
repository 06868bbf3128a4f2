/*
 * Keeps pictures of 3D objects in one texture, a grid of 256-pixel cells with one Stamp for each
 * occupied cell. Renderer sets Scale and Light and calls Begin before the UI is painted; after
 * that, Take finds an object's cell by its node, gathers its models again and calls Draw only if
 * they, the scale or the light have changed. Begin also frees cells that went unused and adds a
 * row if Take ran out of cells, so Texture is replaced only there.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Flat;
using Diorama.Drawing.Gpu;
using Diorama.Scenes;

namespace Diorama.Drawing.Lean;

/// <summary>Pictures of 3D objects in the UI, for software GL: drawn at twice their size for smooth edges, and only when an object changes.</summary>
internal sealed unsafe class ToyStamps(GpuModels models) : IDisposable
{
    private const int Cell = 256, Columns = 8, MostRows = 4;
    private const int Finer = 2;
    private const int FramesUnused = 30;

    private readonly FigureProgram _figures = new();
    /// <summary>
    /// The index is row * 8 + column, and the length sets the height of the target. Null marks a
    /// free cell.
    /// </summary>
    private Stamp?[] _stamps = new Stamp?[Columns];
    private bool _lacksRoom;
    private RenderTarget? _target, _cell;
    private Texture? _texture;
    private long _frame;

    public Texture Texture => _texture ??= new Texture("toys in the UI", Target.Width, Target.Height, () => new Pixels(1, 1)) { Uploaded = GpuTexture.Of(Target) };

    public float Scale { get; set; } = 1; // frame pixels per UI unit

    public LightSet Light { get; set; } = LightSet.ForUi();

    private RenderTarget Target => _target ??= new RenderTarget(Cell * Columns, Cell * _stamps.Length / Columns, Gl.Rgba8, 0);

    public void Begin()
    {
        _frame++;
        for (var i = 0; i < _stamps.Length; i++)
        {
            if (_stamps[i] is not { } stamp || _frame - stamp.Frame < FramesUnused)
                continue;
            stamp.Crowds.Dispose();
            _stamps[i] = null;
        }
        if (_lacksRoom)
            AddRow();
    }

    // The picture is an area of the texture; null: there is room from the next frame on. False: the object is too large or there are too many, so it
    // must be drawn directly, which is slow.
    public bool Take(Node branch, BranchContent content, Box box, out Area? picture)
    {
        picture = null;
        // In texels: at scale 1 an object may measure up to 128 UI units a side, at scale 2 only
        // 64.
        var size = (box.High - box.Low) * Scale * Finer;
        if (size.X > Cell || size.Y > Cell)
            return false;
        // If all cells are taken, 8 to 24 of them give true without a picture and ask for a row;
        // 32 give false.
        if (FindPlace(branch) is not { } index)
            return _lacksRoom = _stamps.Length < Columns * MostRows;

        var stamp = _stamps[index] ??= new Stamp(branch, new Crowds(models));
        stamp.Frame = _frame;
        stamp.Crowds.Clear();
        content.AddTo(stamp.Crowds, Matrix4x4.CreateTranslation(-box.Low.X, -box.Low.Y, 0));
        var (x, y) = (index % Columns * Cell, index / Columns * Cell);
        if (stamp.Crowds.HaveChanged || stamp.Scale != Scale || stamp.Light != Light.Version)
            Draw(stamp, x, y);

        // The GPU stores the bottom row first.
        picture = new Area(x, y + size.Y, size.X, -size.Y);
        return true;
    }

    public void Dispose()
    {
        foreach (var stamp in _stamps)
            stamp?.Crowds.Dispose();
        _figures.Dispose();
        _target?.Dispose();
        _cell?.Dispose();
    }

    // Runs between frames, since a frame must keep its texture.
    private void AddRow()
    {
        _lacksRoom = false;
        // Held before the fields are cleared, and the array grows before Target is read again,
        // which then creates it one row higher. Cells keep their positions, so their pictures are
        // copied and not redrawn.
        using var old = Target;
        (_target, _texture) = (null, null);
        Array.Resize(ref _stamps, _stamps.Length + Columns);
        old.CopyTo(Target, 0, 0);
    }

    private int? FindPlace(Node branch)
    {
        // A free cell counts only once the whole array has been searched, since the node may own a
        // later one.
        int? free = null;
        for (var i = 0; i < _stamps.Length; i++)
        {
            if (_stamps[i]?.Branch == branch)
                return i;
            if (_stamps[i] == null)
                free ??= i;
        }

        return free;
    }

    private void Draw(Stamp stamp, int x, int y)
    {
        const float depth = 4000;
        (stamp.Scale, stamp.Light) = (Scale, Light.Version);
        // This shared cell has the depth buffer that the target lacks, and clearing it leaves the
        // other pictures alone.
        _cell ??= new RenderTarget(Cell, Cell, Gl.Rgba8, Gl.Depth24);
        _cell.Bind();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Clear(Gl.ColorBufferBit | Gl.DepthBufferBit);
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFaceTest);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        var units = Cell / (Scale * Finer);
        // Maps 0 to units onto -1 to 1. The low corner of the box lies at 0 because Take moves it
        // there.
        var toCell = Matrix4x4.CreateScale(2 / units, 2 / units, 1 / depth) * Matrix4x4.CreateTranslation(-1, -1, 0);
        _figures.Begin(new FigureScene(toCell, new Vector3(0, 0, -depth * 10), Light));
        stamp.Crowds.Upload();
        stamp.Crowds.Draw(CrowdKind.SolidWithoutShadow, _figures.Prepare);
        // Comes after the solid parts, so that it blends with what is behind it.
        stamp.Crowds.Draw(CrowdKind.SeeThrough, _figures.Prepare);
        _cell.CopyTo(Target, x, y);
    }

    private sealed class Stamp(Node branch, Crowds crowds)
    {
        public Node Branch => branch;
        public Crowds Crowds => crowds;
        public long Frame { get; set; }
        public float Scale { get; set; }
        public int Light { get; set; }
    }
}
