/*
 * Keeps one pose per figure in an array and mirrors it in a GPU buffer for an instanced draw call.
 * A picture takes Clear, Add for each figure, Upload and then Draw. Clear leaves the old poses in
 * place, so that Add can compare each new pose with the one last in its slot, and Upload can skip
 * the transfer if nothing differs.
 */
using Diorama.Drawing.Gpu;
using Diorama.Tools;

namespace Diorama.Drawing.Figures;

/// <summary>All visible figures with one model and material, drawn in one call.</summary>
internal sealed unsafe class Crowd : IDisposable
{
    private readonly GpuModel _model;
    private readonly GpuBuffer _buffer = new(Gl.ArrayBuffer);
    private readonly VertexFormat _format = new();
    private FigurePose[] _poses = new FigurePose[16];
    private int _uploaded;
    private int _materialVersion;
    private bool _hasChanged;

    public Crowd(GpuModel model, Material material)
    {
        _model = model;
        Material = material;
        model.AddTo(_format);
        // The attributes below read from whichever buffer is bound now.
        _buffer.Bind();
        // Attributes 4 to 8 take the five vectors of a pose, at bytes 0, 16, 32, 48 and 64.
        for (uint i = 0; i < 5; i++)
            _format.Of(4 + i, 4, Gl.Float, false, FigurePose.Size, (int)i * 16, each: 1);
        Gl.BindVertexArray(0);
    }

    public Material Material { get; }
    public int Count { get; private set; }

    /// <summary>
    /// The count reveals figures that are gone from the end, which Add can't notice.
    /// </summary>
    public bool HasChanged => _hasChanged || Count != _uploaded || Material.Version != _materialVersion;

    public void Add(in FigurePose pose)
    {
        if (Count == _poses.Length)
            Array.Resize(ref _poses, Count * 2);
        // Slots are compared by position, so the same figures in another order count as a change.
        if (Count >= _uploaded || !_poses[Count].Equals(pose))
        {
            _poses[Count] = pose;
            _hasChanged = true;
        }

        Count++;
    }

    public void Clear() => Count = 0;

    public void Upload()
    {
        if (!HasChanged)
            return;
        _buffer.Write<FigurePose>(_poses.AsSpan(0, Count), Gl.StreamDraw);
        (_hasChanged, _uploaded, _materialVersion) = (false, Count, Material.Version);
    }

    public void Draw()
    {
        _format.Bind();
        Gl.DrawElementsInstanced(Gl.Triangles, _model.TriangleCorners, Gl.UnsignedInt, null, Count);
        DrawMeter.Calls++;
    }

    public void Dispose()
    {
        _format.Dispose();
        _buffer.Dispose();
    }
}
