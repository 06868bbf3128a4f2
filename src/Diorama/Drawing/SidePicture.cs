/*
 * Redraws a camera's surface only if its state or the figures it sees differ from the last
 * drawing. Draw gathers the figures into the crowds of its own WorldPainter, compares, and then
 * draws either the lit world or bare shapes from these same crowds. With multisampling it draws
 * into a cached target and copies that to the surface at the end.
 */
using Diorama.Drawing.Figures;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>Draws the picture of a camera with its own surface when something in it has changed.</summary>
internal sealed unsafe class SidePicture(GpuModels models) : IDisposable
{
    private readonly WorldPainter _world = new(models);
    private readonly ShaderProgram _shapes = new("figure.vert", "mask.frag");
    private RenderTarget? _samples;
    private State _drawn;

    public void Draw(Camera camera, Surface surface, Scenery scenery, QualitySettings quality)
    {
        var viewpoint = camera.Viewpoint;
        // Refilled on every call, even if nothing gets drawn, because HaveChanged is asked about
        // the new content below.
        _world.Crowds.Clear();
        foreach (var figure in scenery.Figures)
            if (figure.IsSeenBy(camera, viewpoint, out _))
                _world.Crowds.Add(figure, figure.Model!);
        var state = new State(surface, viewpoint, camera.Background ?? default, camera.ShowsShapes, scenery.WorldLight.Version, quality);
        if (state == _drawn && !_world.Crowds.HaveChanged)
            return;
        _drawn = state;

        var target = TargetFor(surface, quality.Samples);
        target.Bind();
        // The color is premultiplied by alpha: red 1 at alpha 0.5 clears to 0.5.
        Gl.ClearColor(state.Background.R * state.Background.A, state.Background.G * state.Background.A, state.Background.B * state.Background.A, state.Background.A);
        Gl.Clear(Gl.ColorBufferBit | Gl.DepthBufferBit);
        if (camera.ShowsShapes)
            DrawShapes(viewpoint);
        else
            _world.Draw(viewpoint, scenery.WorldLight, target, quality);
        if (target != surface.Target)
            target.CopyTo(surface.Target);
    }

    public void Dispose()
    {
        _world.Dispose();
        _shapes.Dispose();
        _samples?.Dispose();
    }

    private void DrawShapes(Viewpoint viewpoint)
    {
        // Without depth test and blending, later shapes simply overwrite earlier ones.
        // WorldPainter.Draw sets these three switches itself, so they needn't be restored.
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaceTest);
        Gl.Disable(Gl.Blend);
        _shapes.Use();
        _shapes.Set("toScreen", viewpoint.ToGpu());
        _world.Crowds.Upload();
        _world.Crowds.Draw(CrowdKind.Solid);
        _world.Crowds.Draw(CrowdKind.SolidWithoutShadow);
        _world.Crowds.Draw(CrowdKind.SeeThrough);
    }

    // Multisampling needs a separate target, which is then resolved into the surface.
    private RenderTarget TargetFor(Surface surface, int samples)
    {
        if (samples == 1)
            return surface.Target;
        // While there is no target yet, the first comparison is null against a number, hence true,
        // and the others never touch the null.
        if (_samples?.Width != surface.Width || _samples.Height != surface.Height || _samples.Samples != samples)
        {
            _samples?.Dispose();
            _samples = new RenderTarget(surface.Width, surface.Height, Gl.Rgba8, Gl.Depth24, samples);
        }
        return _samples;
    }

    /// <summary>
    /// Surfaces compare by reference, so a new one of the same size is drawn again.
    /// </summary>
    private readonly record struct State(Surface Surface, Viewpoint Viewpoint, Rgba Background, bool ShowsShapes, int Light, QualitySettings Quality);
}
