/*
 * Renders the solid figures' surfaces and depths, derives the light at each pixel from them and
 * the sun's depth map, and smooths the result in two passes. Before Draw, the crowds must be
 * uploaded and the SunMap drawn for the same picture. Afterwards, Texture and DistanceOf belong
 * together: WorldPainter hands both to the figure shader through the scene.
 */
using System.Numerics;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Figures;

/// <summary>The light from the sun and the sky at each visible point, computed once per picture. Gives soft shadows and ambient occlusion.</summary>
internal sealed unsafe class ShadeMap : IDisposable
{
    // Maximum distance for ambient occlusion, as a share of the picture's height.
    private const float SkyReach = 0.075f;

    private readonly ShaderProgram _surfaces = new("figure.vert", "normal.frag", "NORMAL");
    private readonly ShaderProgram _shade = new("screen.vert", "shade.frag");
    private readonly ShaderProgram _smooth = new("screen.vert", "smooth.frag");
    /// <summary>
    /// The surfaces with their depth, then two maps that take turns, because a pass can't read the
    /// texture that it writes.
    /// </summary>
    private RenderTarget? _seen, _map, _other;

    /// <summary>
    /// Available only after the first Draw.
    /// </summary>
    public uint Texture => _map!.Color;
    public Vector4 DistanceOf { get; private set; }

    public void Draw(Crowds crowds, Viewpoint viewpoint, in Matrix4x4 toScreen, SunMap sun, LightSet light, int width, int height)
    {
        Resize(width, height);
        DrawSurfaces(crowds, toScreen);
        DrawShade(viewpoint, toScreen, sun, light);
        // Smooths along x into the other map and then along y back, so the result ends up where
        // Texture reads it.
        Smooth(_map!, _other!, 1, 0);
        Smooth(_other!, _map!, 0, 1);
        // WorldPainter draws its figures right after this and counts on both being on.
        Gl.Enable(Gl.CullFaceTest);
        Gl.Enable(Gl.DepthTest);
    }

    public void Dispose()
    {
        DropTargets();
        _surfaces.Dispose();
        _shade.Dispose();
        _smooth.Dispose();
    }

    private void Resize(int width, int height)
    {
        if (_seen?.Width == width && _seen.Height == height)
            return;
        DropTargets();
        _seen = new RenderTarget(width, height, Gl.Rgba8, Gl.Depth24);
        _map = new RenderTarget(width, height, Gl.Rgba16Float, 0);
        _other = new RenderTarget(width, height, Gl.Rgba16Float, 0);
    }

    private void DrawSurfaces(Crowds crowds, in Matrix4x4 toScreen)
    {
        _seen!.Bind();
        Gl.Clear(Gl.ColorBufferBit | Gl.DepthBufferBit);
        _surfaces.Use();
        _surfaces.Set("toScreen", toScreen);
        // See-through figures are left out, so the map describes the solid surfaces behind them.
        crowds.Draw(CrowdKind.Solid);
        crowds.Draw(CrowdKind.SolidWithoutShadow);
    }

    private void DrawShade(Viewpoint viewpoint, in Matrix4x4 toScreen, SunMap sun, LightSet light)
    {
        // Distances are stored as 16-bit floats, so they are relative to the middle of the visible scene, where precision matters.
        var distance = viewpoint.DistanceOf();
        // The distance of the map's middle, as the dot product with (x, y, z, 1).
        var far = Vector4.Dot(distance, new Vector4(sun.Middle, 1));
        // Moves the zero point there: if the middle is 50 away, a point at 53 is stored as 3. The
        // figure shader gets the same vector, so that its distances are comparable.
        DistanceOf = distance with { W = distance.W - far };
        Matrix4x4.Invert(toScreen, out var fromScreen);

        _map!.Bind();
        _shade.Use();
        _shade.Set("fromScreen", fromScreen);
        _shade.Set("distanceOf", DistanceOf);
        _shade.Set("skyReach", SkyReach);
        // Converts the share of the picture's height to world units: if the height at that
        // distance is 20, the radius is 0.075 × 20 = 1.5.
        _shade.Set("skyRadius", SkyReach * viewpoint.HeightAt(far));
        // Makes a reach equally long in both directions: in a picture of 1600 × 900, x is scaled
        // by 0.5625.
        _shade.Set("aspect", new Vector2((float)_map.Height / _map.Width, 1));
        _shade.Set("toSun", sun.ToMap);
        _shade.Set("sunWay", -Vector3.Normalize(light.Direction));
        _shade.Set("sunSpan", sun.Span);
        _shade.Set("sunLength", sun.Length);
        // The pass also runs without sun shadows, as ambient occlusion still needs it.
        _shade.Set("sunOn", light.Shadows ? 1f : 0f);
        _shade.SetTexture("depthMap", 0, _seen!.Depth);
        _shade.SetTexture("normalMap", 1, _seen.Color);
        // The same texture is bound twice: unit 2 returns plain depths, unit 3 compares them
        // through the sampler.
        _shade.SetTexture("sunDepth", 2, sun.Depth);
        _shade.SetTexture("sunTest", 3, sun.Depth);
        Gl.BindSampler(3, sun.Tester);
        FullScreen.Draw();
        // Left bound, it would override the settings of later textures on this unit.
        Gl.BindSampler(3, 0);
    }

    private void Smooth(RenderTarget from, RenderTarget to, int x, int y)
    {
        to.Bind();
        _smooth.Use();
        _smooth.Set("way", x, y);
        _smooth.SetTexture("shadeMap", 0, from.Color);
        FullScreen.Draw();
    }

    private void DropTargets()
    {
        _seen?.Dispose();
        _map?.Dispose();
        _other?.Dispose();
    }
}
