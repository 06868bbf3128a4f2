/*
 * Chooses between two builds of one shader for each material and supplies their inputs. Begin
 * stores the scene, then Prepare must run before each crowd is drawn: it switches the program if
 * necessary, sends the scene after a switch, and then the material. End releases the samplers that
 * the scene's maps have left bound.
 */
using System.Numerics;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing.Figures;

/// <summary>The shader for figures, in two versions: with and without a texture.</summary>
internal sealed unsafe class FigureProgram : IDisposable
{
    /// <summary>
    /// The mask shares its unit with the shade map, so a scene can use only one of them.
    /// </summary>
    private const int PictureUnit = 0, ShadeUnit = 1, SunUnit = 2, SkyUnit = 3;

    private readonly ShaderProgram _plain, _pictured;
    /// <summary>
    /// The program that already has the scene's values; null after Begin.
    /// </summary>
    private ShaderProgram? _current;
    private FigureScene _scene;

    public FigureProgram(string fragmentFile = "figure.frag", params string[] switches)
    {
        _plain = new ShaderProgram("figure.vert", fragmentFile, ["COLOR", .. switches]);
        _pictured = new ShaderProgram("figure.vert", fragmentFile, ["COLOR", "TEXTURE", .. switches]);
        // Stored once, so that drawing doesn't create a new delegate each time.
        Prepare = PrepareFor;
    }

    public Action<Material> Prepare { get; } // must be called before the figures of each material

    public void Begin(in FigureScene scene)
    {
        _scene = scene;
        // Makes the next Prepare send the scene even if the program stays the same. WorldPainter
        // relies on this when it changes only IsGround between two passes.
        _current = null;
    }

    public static void End() // other shaders rely on unset samplers
    {
        Gl.BindSampler(SunUnit, 0);
        Gl.BindSampler(SkyUnit, 0);
    }

    public void Dispose()
    {
        _plain.Dispose();
        _pictured.Dispose();
    }

    private void PrepareFor(Material material)
    {
        var program = material.Texture == null ? _plain : _pictured;
        // Uniforms belong to a program, so the other one doesn't have this scene's values yet.
        if (program != _current)
        {
            program.Use();
            SetScene(program);
            _current = program;
        }

        program.Set("paint", Light.Of(material.Color));
        // A gloss of 0.3 becomes a roughness of 0.7; a negative gloss is passed on as -1.
        program.Set("roughness", material.Gloss < 0 ? -1 : 1 - material.Gloss);
        if (material.Texture == null)
            return;
        program.Set("tiling", new Vector4(material.Tiling, material.Offset.X, material.Offset.Y));
        program.Set("picture", PictureUnit);
        GpuTexture.Bind(material.Texture, PictureUnit, repeats: true);
    }

    private void SetScene(ShaderProgram program)
    {
        var light = _scene.Light;
        program.Set("toScreen", _scene.ToScreen);
        program.Set("eye", _scene.Eye);
        // Negated, because the light's direction points away from the sun.
        program.Set("sunWay", _scene.Sun?.Way ?? -Vector3.Normalize(light.Direction));
        program.Set("sunColor", Light.StrengthOf(light.Color) * light.Power);
        program.Set("skyColor", Light.StrengthOf(light.Sky));
        program.Set("groundColor", Light.StrengthOf(light.Ground));
        if (_scene.ShadeMap != 0)
            SetShade(program);
        if (_scene.MaskMap != 0)
        {
            program.SetTexture("maskMap", ShadeUnit, _scene.MaskMap);
            program.Set("isOutside", _scene.IsOutside ? 1 : 0);
        }
        if (_scene.Sun is { } sun)
        {
            // One direction for the whole picture, taken from the middle of the sun's map rather
            // than from each point.
            program.Set("eyeWay", Vector3.Normalize(_scene.Eye - sun.Middle));
            program.Set("isGround", _scene.IsGround ? 1 : 0);
            SetMap(program, sun, "screenToSun", "sunMap", SunUnit);
        }

        if (_scene.Sky is not { } sky)
            return;
        program.Set("skyWay", sky.Way);
        SetMap(program, sky, "screenToSky", "skyMap", SkyUnit);
    }

    private void SetShade(ShaderProgram program)
    {
        program.Set("shadeDistance", _scene.ShadeDistance);
        program.Set("shadeScale", _scene.ShadeScale);
        program.SetTexture("shadeMap", ShadeUnit, _scene.ShadeMap);
    }

    private void SetMap(ShaderProgram program, SunMap map, string matrix, string name, int unit)
    {
        Matrix4x4.Invert(_scene.ToScreen, out var toWorld);
        // Turns pixels and a depth from 0 to 1 into the range -1 to 1: at a width of 800, x = 400
        // becomes 400 × 2 / 800 - 1 = 0. The product below applies its matrices from left to
        // right, so a pixel goes through the world to the map.
        var toCube = Matrix4x4.CreateScale(2 / _scene.Size.X, 2 / _scene.Size.Y, 2) * Matrix4x4.CreateTranslation(-1, -1, -1);
        program.Set(matrix, toCube * toWorld * map.ToMap);
        program.SetTexture(name, unit, map.Depth);
        // Replaces the texture's own sampling with depth comparison, until End.
        Gl.BindSampler((uint)unit, map.Tester);
    }
}
