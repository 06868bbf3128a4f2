/*
 * Turns the collected crowds into a picture in a fixed order: upload, sun map, shade map, solid
 * figures, see-through figures. The caller fills Crowds first and clears the target, which Draw
 * leaves as it is.
 */
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>Draws the figures that one camera sees, with light and shadow.</summary>
internal sealed unsafe class WorldPainter : IDisposable
{
    private readonly FigureProgram _shaded = new("SHADE");
    private readonly FigureProgram _plain = new();
    private readonly SunMap _sun = new();
    private readonly ShadeMap _shade = new();

    public Crowds Crowds { get; } = new();

    /// <summary>Draws all that <see cref="Crowds"/> holds.</summary>
    public void Draw(Viewpoint viewpoint, LightSet light, RenderTarget target, float shadeScale, int sunSize)
    {
        var toScreen = viewpoint.ToGpu();
        Crowds.Upload();
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFaceTest);
        Gl.FrontFace(Gl.Clockwise);
        Gl.Disable(Gl.Blend);

        _sun.Draw(Crowds, viewpoint, light.Direction, sunSize);
        // Takes the sun map as input, so that has to be drawn before. The size is cut to whole
        // pixels: a width of 1001 at scale 0.5 gives 500.
        _shade.Draw(Crowds, viewpoint, toScreen, _sun, light, (int)(target.Width * shadeScale), (int)(target.Height * shadeScale));

        target.Bind();
        _shaded.Begin(new FigureScene(toScreen, viewpoint.Place, light, _shade.Texture, _shade.DistanceOf, shadeScale));
        Crowds.Draw(CrowdKind.Solid, _shaded.Prepare);
        Crowds.Draw(CrowdKind.SolidWithoutShadow, _shaded.Prepare);

        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
        // See-through figures are still hidden by solid ones, but store no depth and so can't hide
        // each other.
        Gl.DepthMask(0);
        _plain.Begin(new FigureScene(toScreen, viewpoint.Place, light));
        Crowds.Draw(CrowdKind.SeeThrough, _plain.Prepare);
        // With depth writes left off, the next clear of a depth buffer would do nothing.
        Gl.DepthMask(1);
    }

    public void Dispose()
    {
        _shaded.Dispose();
        _plain.Dispose();
        _sun.Dispose();
        _shade.Dispose();
        Crowds.Dispose();
    }
}
