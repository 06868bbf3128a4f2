using System.Numerics;
using Diorama.Content;
using Diorama.Drawing.Gpu;
using Diorama.Drawing.Lean;

namespace Diorama.Drawing.Figures;

/// <summary>Draws the figures that one camera sees, with light and shadow.</summary>
internal sealed unsafe class WorldPainter(GpuModels models) : IDisposable
{
    // With software GL, other threads paint these crowds while this one prepares the next.
    private const int CrowdsAtOnce = 3;

    private readonly FigureProgram _shaded = new("figure.frag", "SHADE");
    private readonly FigureProgram _lean = new("lean.frag", "LEAN");
    private readonly FigureProgram _plain = new();
    private readonly SunMap _sun = new();
    private readonly ShadeMap _shade = new();

    public Crowds Crowds { get; } = new(models);
    public Crowds Blobs { get; } = new(models); // simplified stand-ins that cast the shadows at low quality
    public Crowds Fine { get; } = new(models); // with full detail, for still pictures at low quality

    public void Clear()
    {
        Crowds.Clear();
        Blobs.Clear();
        Fine.Clear();
    }

    // At low quality, a stand-in casts the figure's shadow, and the mark shows where it has moved.
    public void Add(Figure figure, Model model, bool isLean, float mark = 1)
    {
        Crowds.Add(figure, model, mark);
        if (!isLean || !figure.CastsShadow)
            return;
        var blob = Blob.Of(figure.Model!);
        Blobs.Add(blob.Model, null, blob.Place * figure.Node.World, new Rgba(1, 1, 1), null, castsShadow: true);
    }

    public void Draw(Viewpoint viewpoint, LightSet light, RenderTarget target, QualitySettings quality, Area? part = null)
    {
        var scene = new FigureScene(viewpoint.ToGpu(), viewpoint.Eye, light);
        Crowds.Upload();
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFaceTest);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Disable(Gl.Blend);

        var program = _plain;
        if (!quality.IsLean)
        {
            _sun.Draw(Crowds, Crowds.Bounds, viewpoint, light.Direction, quality.SunSize, SunMapStyle.Plain);
            _shade.Draw(Crowds, viewpoint, scene.ToScreen, _sun, light, (int)(target.Width * quality.ShadeScale), (int)(target.Height * quality.ShadeScale));
            scene = scene with { ShadeMap = _shade.Texture, ShadeDistance = _shade.DistanceOf, ShadeScale = quality.ShadeScale };
            program = _shaded;
        }
        else
        {
            if (!light.Shadows)
                Blobs.Clear();
            Blobs.Upload();
            _sun.Draw(Blobs, Crowds.Bounds, viewpoint, light.Direction, quality.SunSize, SunMapStyle.Behind);
            scene = scene with { Size = new Vector2(target.Width, target.Height), Sun = _sun };
            program = _lean;
        }

        target.Bind(part);
        program.Begin(scene);
        Crowds.Draw(CrowdKind.Solid, program.Prepare, quality.IsLean ? CrowdsAtOnce : int.MaxValue);
        if (quality.IsLean)
            program.Begin(scene with { IsGround = true });
        Crowds.Draw(CrowdKind.SolidWithoutShadow, program.Prepare);

        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        Gl.DepthMask(0); // so that see-through figures don't hide each other
        _plain.Begin(scene);
        Crowds.Draw(CrowdKind.SeeThrough, _plain.Prepare);
        Gl.DepthMask(1);
        Gl.Disable(Gl.ScissorTest);
        FigureProgram.End();
    }

    public void Dispose()
    {
        _shaded.Dispose();
        _lean.Dispose();
        _plain.Dispose();
        _sun.Dispose();
        _shade.Dispose();
        Crowds.Dispose();
        Blobs.Dispose();
        Fine.Dispose();
    }
}
