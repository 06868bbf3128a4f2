using System.Numerics;
using System.Text;
using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>A shader for whole pictures, from a ".frag" file in the content folder. README.md in this folder lists its inputs.</summary>
public sealed class Filter
{
    private const string Prelude = """
        uniform sampler2D picture;
        uniform vec2 pixel;
        in vec2 spot;
        out vec4 result;
        #line 1

        """;

    private readonly string _path;
    private readonly string _text;
    private readonly Dictionary<int, ShaderProgram> _passes = [];
    private readonly Dictionary<string, Vector4> _numbers = [];
    private readonly Dictionary<string, Surface> _pictures = [];
    private bool _isBroken;

    internal Filter(byte[] file, string path)
    {
        _path = path;
        _text = Encoding.UTF8.GetString(file);
    }

    public bool IsSupported => Session.Current.Renderer != null && Use(0) != null; // false without a GPU, or if the shader doesn't compile

    // The names are those of vec4 and sampler2D uniforms in the shader.
    public void Set(string name, float x, float y = 0, float z = 0, float w = 0) => _numbers[name] = new Vector4(x, y, z, w);

    public void Set(string name, Rgba color) => _numbers[name] = new Vector4(color.R, color.G, color.B, color.A);

    public void Set(string name, Surface picture) => _pictures[name] = picture;

    // The pass is PASS in the shader, for several steps in one file. If the filter is unsupported, the source is copied.
    public void Draw(Surface source, Surface target, int pass = 0)
    {
        if (Session.Current.Renderer == null)
            return;
        if (Use(pass) is not { } program)
        {
            source.CopyTo(target);
            return;
        }
        var unit = 1;
        foreach (var (name, picture) in _pictures)
            program.SetTexture(name, unit++, picture.Target.Color);
        foreach (var (name, numbers) in _numbers)
            program.Set(name, numbers);
        program.Set("pixel", new Vector2(1f / source.Width, 1f / source.Height));
        program.SetTexture("picture", 0, source.Target.Color);
        target.Target.Bind();
        FullScreen.Draw();
    }

    private ShaderProgram? Use(int pass)
    {
        if (_isBroken)
            return null;
        if (!_passes.TryGetValue(pass, out var program))
            _passes[pass] = program = new ShaderProgram("screen.vert", _path, $"PASS {pass}") { FragmentText = Prelude + _text };
        try
        {
            program.Use();
            return program;
        }
        catch (InvalidOperationException error)
        {
            _isBroken = true;
            Log.Error(error, _path);
            return null;
        }
    }
}
