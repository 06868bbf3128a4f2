using System.Numerics;
using Diorama.Drawing.Figures;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Lean;

/// <summary>Improves still pictures with software GL, which is too slow for soft shadows and smooth edges while toys move.</summary>
internal sealed unsafe class StillPainter : IDisposable
{
    // Each frame adds one more simple picture to an average, which soon looks as good as a GPU's. Moving figures, and what they uncover, show the quick picture.
    private const int Pictures = 64;

    // The average fades in and fully replaces the quick picture after this many pictures.
    private const int Enough = 20;

    // Beside the view, wider windows continue the quick picture. Towards it the average fades out within this share of the view's width.
    private const float Brink = 0.05f;

    // The map of moved figures is smaller than the picture by this factor.
    private const int MovedScale = 5;

    private const int MapSize = 1024;
    private const float SunRadius = 0.0787f;

    private readonly FigureProgram _figures = new("still.frag", "LEAN");
    private readonly ShaderProgram _add = new("screen.vert", "add.frag");
    private readonly ShaderProgram _findMoved = new("screen.vert", "moved.frag");
    private readonly ShaderProgram _show = new("screen.vert", "shown.frag"), _showMean = new("screen.vert", "shown.frag", "MEAN");
    private readonly SunMap _sun = new(), _sky = new();
    private readonly ChangeMap _changes = new();
    private RenderTarget? _picture, _sum, _kept, _shown;
    private RenderTarget? _before; // the quick picture when the refinement started
    private RenderTarget? _moved; // where figures have moved since
    private (int Width, int Height) _size;
    private bool _isWarm;
    private bool _hasKept;
    private bool _isResting;
    private bool _hasMaps;
    private int _taken;
    private int _next; // direction of the light

    public ChangeMap Changes => _changes; // since the refinement started
    public bool IsReady => _shown != null;
    public bool EndsInWindow { get; set; } // the window is wider than the view

    public void Resize(int width, int height)
    {
        if (_size == (width, height))
            return;
        DropTargets();
        _size = (width, height);
        Forget();
    }

    // Needed after a change of camera, light or window.
    public void Forget()
    {
        _hasKept = _isResting = false;
        _changes.Clear();
    }

    // Software GL compiles shaders when they are first used. Doing it with the scene's second picture avoids a hitch during play.
    public void WarmUp(Crowds casters, Crowds figures, Viewpoint viewpoint, LightSet light, Rgba background)
    {
        if (_isWarm)
            return;
        _isWarm = true;
        LibraryMemory.Keep();
        MakeTargets();
        DrawMaps(casters, viewpoint, light);
        AddPicture(figures, viewpoint, light, background);
        _taken = 0;
    }

    // Something moves. The refined picture stays where it doesn't.
    public void Disturb()
    {
        if (_isResting && _taken < Pictures)
            KeepMean();
        _isResting = false;
    }

    // Nothing moves, except in place. Draws new shadow maps or, in every second call, one more picture.
    public void Refine(Crowds casters, Crowds figures, Viewpoint viewpoint, LightSet light, Rgba background, RenderTarget quick)
    {
        if (!_isResting || (_changes.HasSettled && _taken >= Enough))
        {
            Keep(quick);
            _changes.Clear();
            _isResting = true;
            _hasMaps = false;
            _taken = 0;
            Clear(_sum!);
        }

        if (_taken == Pictures)
            return;
        if (_hasMaps)
            AddPicture(figures, viewpoint, light, background);
        else
            DrawMaps(casters, viewpoint, light);
        _hasMaps = !_hasMaps;
        if (_taken == Pictures)
            KeepMean();
    }

    public void Show(RenderTarget quick, RenderTarget frame) // leaves the frame bound
    {
        Update(quick);
        _shown!.CopyTo(frame);
        frame.Bind();
    }

    public void Dispose()
    {
        DropTargets();
        _figures.Dispose();
        _add.Dispose();
        _findMoved.Dispose();
        _show.Dispose();
        _showMean.Dispose();
        _sun.Dispose();
        _sky.Dispose();
    }

    private void Update(RenderTarget quick)
    {
        if (_changes.Latest is { Width: 0 })
            return;
        if (_hasKept)
            FindMoved(quick);
        _shown!.Bind(_changes.Latest);
        if (_hasKept)
            Draw(_isResting && _taken < Pictures ? _showMean : _show, quick);
        else
            quick.CopyTo(_shown);
        Gl.Disable(Gl.ScissorTest);
    }

    // Stores the picture that is visible now, as the base of the next refinement.
    private void Keep(RenderTarget quick)
    {
        MakeTargets();
        Update(quick);
        SwapKept();
        quick.CopyTo(_before ??= new RenderTarget(quick.Width, quick.Height, Gl.Rgba8, 0));
        Clear(_moved!);
    }

    // From now on the mean isn't computed any more, which saves a third of the time.
    private void KeepMean()
    {
        _shown!.Bind();
        Draw(_showMean, _before!);
        SwapKept();
    }

    private void SwapKept()
    {
        (_kept, _shown) = (_shown, _kept);
        _hasKept = true;
        _changes.Latest = null;
    }

    private void FindMoved(RenderTarget quick)
    {
        _moved!.Bind(_changes.Latest);
        _findMoved.Use();
        _findMoved.SetTexture("quick", 0, quick.Color);
        _findMoved.SetTexture("before", 1, _before!.Color);
        FullScreen.Draw();
    }

    private void Draw(ShaderProgram program, RenderTarget quick)
    {
        program.Use();
        program.SetTexture("kept", 0, _kept!.Color);
        program.SetTexture("quick", 1, quick.Color);
        program.SetTexture("before", 2, _before!.Color);
        program.SetTexture("moved", 3, _moved!.Color);
        program.SetTexture("sum", 4, _sum!.Color);
        program.Set("enough", (float)Enough);
        program.Set("brink", EndsInWindow ? Brink : 0);
        FullScreen.Draw();
    }

    private void DrawMaps(Crowds casters, Viewpoint viewpoint, LightSet light)
    {
        var sun = Vector3.Normalize(light.Direction);
        var side = Vector3.Normalize(Vector3.Cross(sun, Vector3.UnitX));
        var (x, z) = MathF.SinCos(Halton(_next, 3) * MathF.Tau);
        // Steep directions of the sky are more frequent instead of brighter. So the ground is equally bright in all pictures and doesn't flicker.
        var height = MathF.Sqrt(Halton(_next, 2));
        var shifted = sun + (side * x + Vector3.Cross(sun, side) * z) * (SunRadius * height);
        var sky = new Vector3(x * MathF.Sqrt(1 - height * height), -height, z * MathF.Sqrt(1 - height * height));

        Prepare();
        _sun.Draw(casters, casters.Bounds, viewpoint, shifted, MapSize, SunMapStyle.Fine);
        _sky.Draw(casters, casters.Bounds, viewpoint, sky, MapSize, SunMapStyle.Fine);
    }

    private void AddPicture(Crowds figures, Viewpoint viewpoint, LightSet light, Rgba background)
    {
        Prepare();
        figures.Upload();
        var size = new Vector2(_picture!.Width, _picture.Height);
        var shift = new Vector2(Halton(_next, 5) - 0.5f, Halton(_next, 7) - 0.5f) * 2.4f / size;
        _picture.Bind();
        var ground = Light.Of(background);
        Gl.ClearColor(ground.X, ground.Y, ground.Z, 1);
        Gl.Clear(Gl.ColorBufferBit | Gl.DepthBufferBit);
        _figures.Begin(new FigureScene(viewpoint.ToGpu() * Matrix4x4.CreateTranslation(shift.X, shift.Y, 0), viewpoint.Eye, light) { Size = size, Sun = _sun, Sky = _sky });
        figures.Draw(CrowdKind.Solid, _figures.Prepare);
        figures.Draw(CrowdKind.SolidWithoutShadow, _figures.Prepare);
        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        Gl.DepthMask(0);
        figures.Draw(CrowdKind.SeeThrough, _figures.Prepare);
        Gl.DepthMask(1);
        FigureProgram.End();

        _sum!.Bind();
        Gl.BlendFunc(Gl.One, Gl.One);
        _add.Use();
        _add.SetTexture("picture", 0, _picture.Color);
        _add.SetTexture("moved", 1, _moved!.Color);
        FullScreen.Draw(blends: true);
        _taken++;
        // After an interruption it goes on with the next one. If it always began with the same few, their hard shadows would add up.
        _next = (_next + 1) % Pictures;
        _changes.Latest = null;
    }

    private static void Clear(RenderTarget target)
    {
        target.Bind();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Clear(Gl.ColorBufferBit);
    }

    private static void Prepare()
    {
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFaceTest);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Disable(Gl.Blend);
    }

    // Halton sequence: numbers between 0 and 1, evenly distributed for any count.
    private static float Halton(int index, int basis)
    {
        var (result, part) = (0f, 1f);
        for (var i = index + 1; i > 0; i /= basis)
        {
            part /= basis;
            result += part * (i % basis);
        }

        return result;
    }

    private void MakeTargets()
    {
        if (_sum != null)
            return;
        _picture = new RenderTarget(_size.Width, _size.Height, Gl.Rgba16Float, Gl.Depth24);
        _sum = new RenderTarget(_size.Width, _size.Height, Gl.Rgba16Float, 0);
        _kept = new RenderTarget(_size.Width, _size.Height, Gl.Rgba8, 0);
        _shown = new RenderTarget(_size.Width, _size.Height, Gl.Rgba8, 0);
        _moved = new RenderTarget(_size.Width / MovedScale, _size.Height / MovedScale, Gl.Rgba8, 0);
        _changes.Latest = null;
    }

    private void DropTargets()
    {
        _picture?.Dispose();
        _sum?.Dispose();
        _kept?.Dispose();
        _shown?.Dispose();
        _before?.Dispose();
        _moved?.Dispose();
        (_picture, _sum, _kept, _shown, _before, _moved) = (null, null, null, null, null, null);
    }
}
