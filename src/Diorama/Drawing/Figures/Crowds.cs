/*
 * Sorts figures into one Crowd per combination of model, material and kind. A picture takes Clear,
 * Add for each figure, Upload and then Draw for each kind wanted. Crowds outlive Clear with a
 * count of zero, which lets them reuse their buffers and recognise an unchanged picture, and they
 * are freed only by Dispose.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Figures;

/// <summary>The figures that a camera sees, grouped by model and material.</summary>
internal sealed unsafe class Crowds(GpuModels models) : IDisposable
{
    /// <summary>
    /// Shared, so that figures without a material end up in the same crowd.
    /// </summary>
    private static readonly Material Plain = new();

    private readonly Dictionary<(Model, Material, CrowdKind), Crowd> _crowds = [];

    public List<Bounds> Bounds { get; } = []; // around all figures, in world space

    /// <summary>
    /// Must be read between the last Add and Upload, which resets it. A crowd that has just become
    /// empty also counts as changed.
    /// </summary>
    public bool HaveChanged
    {
        get
        {
            foreach (var crowd in _crowds.Values)
            {
                if (crowd.HasChanged)
                    return true;
            }

            return false;
        }
    }

    public void Clear()
    {
        Bounds.Clear();
        foreach (var crowd in _crowds.Values)
            crowd.Clear();
    }

    // The model may be a simpler one than the figure's own. The mark becomes the alpha of solid figures.
    public void Add(Figure figure, Model model, float mark = 1) => Add(model, figure.Material, figure.Node.World, figure.Tint, figure.Shading, figure.CastsShadow, mark);

    public void Add(Model model, Material? material, in Matrix4x4 place, Rgba tint, Shading? shading, bool castsShadow, float mark = 1)
    {
        material ??= Plain;
        // Transparency wins over the shadow: a tint alpha of 0.5 with an opaque material gives
        // 0.5, so the figure is see-through and casts none, as SunMap draws only Solid.
        var kind = material.SeeThrough || tint.A * material.Color.A < 1 ? CrowdKind.SeeThrough
            : castsShadow ? CrowdKind.Solid : CrowdKind.SolidWithoutShadow;
        var key = (model, material, kind);
        if (!_crowds.TryGetValue(key, out var crowd))
            _crowds[key] = crowd = new Crowd(models.Get(model), material);
        // See-through figures need their alpha for blending, so the mark is ignored for them.
        crowd.Add(new FigurePose(place, Light.Of(kind == CrowdKind.SeeThrough ? tint : tint.Fade(mark)), SurfaceOf(material, shading ?? material.Shading)));
        // See-through figures are left out here, so they don't enlarge the shadow map that is
        // fitted to these bounds.
        if (kind != CrowdKind.SeeThrough)
            Bounds.Add(Placing.Around(model.Bounds, place));
    }

    public void Upload()
    {
        foreach (var crowd in _crowds.Values)
            crowd.Upload();
    }

    /// <summary>
    /// Empty crowds are skipped before prepare, and don't count for atOnce. With atOnce 3, the
    /// commands are flushed after the third, sixth and ninth crowd drawn.
    /// </summary>
    public void Draw(CrowdKind kind, Action<Material>? prepare = null, int atOnce = int.MaxValue)
    {
        var drawn = 0;
        foreach (var (key, crowd) in _crowds)
        {
            if (key.Item3 != kind || crowd.Count == 0)
                continue;
            prepare?.Invoke(crowd.Material);
            crowd.Draw();
            if (++drawn % atOnce == 0)
                Gl.Flush();
        }
    }

    public void Dispose()
    {
        foreach (var crowd in _crowds.Values)
            crowd.Dispose();
    }

    // The shader's vector: glow, grey, white, flatness.
    private static Vector4 SurfaceOf(Material material, Shading shading) => shading switch
    {
        Shading.Flat => new Vector4(0, 0, 0, 1),
        Shading.Grey => new Vector4(material.Glow, 1, 0, 0),
        Shading.Appear => new Vector4(material.Glow, 0, 0.4f - 0.4f * MathF.Cos((float)(Clock.RealNow % 1) * 3 * MathF.Tau), 0),
        _ => new Vector4(material.Glow, 0, 0, 0),
    };
}
