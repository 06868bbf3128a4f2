/*
 * Builds a program from two embedded shader files and sets its uniforms. The first Use calls Link,
 * which compiles both sources with the switches as #define lines; Read inserts included files. Set
 * and SetTexture write into the program that is current in OpenGL, so Use has to come before them.
 * Places of uniforms are looked up once by PlaceOf and then kept.
 */
using System.Numerics;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;
using Diorama.Tools;

namespace Diorama.Drawing.Gpu;

/// <summary>A vertex and a fragment shader from the folder Shaders, compiled on first use.</summary>
internal sealed unsafe class ShaderProgram(string vertexFile, string fragmentFile, params string[] switches) : IDisposable, ILoaded
{
    private readonly Dictionary<string, int> _uniforms = [];
    private uint _id;
    private int _length;

    /// <summary>
    /// Goes to the compiler without passing through Read, so '#include name' lines are not expanded
    /// in it. The file name still serves for messages and Describe.
    /// </summary>
    public string? FragmentText { get; init; } // instead of the file, for shaders in the game's content

    public void Use()
    {
        if (_id == 0)
            _id = Link();
        Gl.UseProgram(_id);
    }

    public void Set(string name, int value) => Gl.Uniform1i(PlaceOf(name), value);
    public void Set(string name, int x, int y) => Gl.Uniform2i(PlaceOf(name), x, y);
    public void Set(string name, float value) => Gl.Uniform1f(PlaceOf(name), value);
    public void Set(string name, Vector2 value) => Gl.Uniform2f(PlaceOf(name), value.X, value.Y);
    public void Set(string name, Vector3 value) => Gl.Uniform3f(PlaceOf(name), value.X, value.Y, value.Z);
    public void Set(string name, Vector4 value) => Gl.Uniform4f(PlaceOf(name), value.X, value.Y, value.Z, value.W);

    /// <summary>
    /// The uniform receives the number of the unit, not the texture's name: unit 2 stores 2 and
    /// binds the texture at Texture0 + 2.
    /// </summary>
    public void SetTexture(string name, int unit, uint texture) // the unit becomes the active one
    {
        Set(name, unit);
        Gl.ActiveTexture(Gl.Texture0 + (uint)unit);
        Gl.BindTexture(Gl.Texture2D, texture);
    }

    // System.Numerics stores rows and OpenGL expects columns, but they also multiply in opposite order. So no transposing is needed.
    public void Set(string name, in Matrix4x4 value)
    {
        fixed (Matrix4x4* first = &value)
            Gl.UniformMatrix4fv(PlaceOf(name), 1, 0, (float*)first);
    }

    /// <summary>
    /// Without a Use before, there is no program to delete.
    /// </summary>
    public void Dispose()
    {
        Living.OnGpu.Remove(this);
        if (_id != 0)
            Gl.DeleteProgram(_id);
        _id = 0;
    }

    // The size of the compiled program is unknown, so the length of the source counts.
    LoadedObject ILoaded.Describe() => new(LoadedKind.Shader, string.Join(' ', [fragmentFile, .. switches]), nameof(ShaderProgram), _length);

    private int PlaceOf(string name)
    {
        if (_uniforms.TryGetValue(name, out var place))
            return place;

        var text = Marshal.StringToCoTaskMemUTF8(name);
        place = Gl.GetUniformLocation(_id, (byte*)text);
        Marshal.FreeCoTaskMem(text);
        // An unknown name gives -1, which is kept as well. OpenGL ignores writes to that place, so
        // setting a uniform that the compiler dropped does no harm.
        return _uniforms[name] = place;
    }

    private uint Link()
    {
        Living.OnGpu.Add(this);
        var vertex = Compile(Gl.VertexShader, vertexFile);
        var fragment = Compile(Gl.FragmentShader, fragmentFile);
        var program = Gl.CreateProgram();
        Gl.AttachShader(program, vertex);
        Gl.AttachShader(program, fragment);
        Gl.LinkProgram(program);
        // The linked program no longer needs the shaders. Being attached, they are freed together
        // with it.
        Gl.DeleteShader(vertex);
        Gl.DeleteShader(fragment);

        // Linking can fail although both shaders compiled, for example if the outputs of one don't
        // match the inputs of the other.
        int linked;
        Gl.GetProgramiv(program, Gl.LinkStatus, &linked);
        if (linked == 0)
            throw Failure($"{vertexFile} and {fragmentFile}", Gl.GetProgramInfoLog, program);
        return program;
    }

    /// <summary>
    /// The version line has to come first in GLSL, so the switches follow it and the file's text
    /// comes last. A switch named A becomes '#define A', and files must not contain a version line
    /// of their own.
    /// </summary>
    private uint Compile(uint kind, string file)
    {
        // GLSL 3.30 allows only ASCII, even in comments.
        var source = Encoding.ASCII.GetBytes("#version 330 core\n" + string.Concat(switches.Select(name => $"#define {name}\n")) + (kind == Gl.FragmentShader ? FragmentText ?? Read(file) : Read(file)));
        _length += source.Length;
        var shader = Gl.CreateShader(kind);
        fixed (byte* text = source)
        {
            var length = source.Length;
            // The length is passed because the bytes don't end with a zero.
            Gl.ShaderSource(shader, 1, &text, &length);
        }

        Gl.CompileShader(shader);
        int compiled;
        Gl.GetShaderiv(shader, Gl.CompileStatus, &compiled);
        return compiled != 0 ? shader : throw Failure(file, Gl.GetShaderInfoLog, shader);
    }

    // Inserts files for lines like '#include name'.
    private static string Read(string file)
    {
        // Shaders are embedded resources whose names start with 'Shaders/'.
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream("Shaders/" + file)
            ?? throw new FileNotFoundException($"There is no shader '{file}'.");
        using var reader = new StreamReader(stream);
        var text = new StringBuilder();
        // The text '#include ' has 9 characters, so line[9..] is the file name: '#include
        // light.glsl' reads 'light.glsl'. It must start the line. Included files may include
        // others, but never lead back to themselves, as the recursion would not end.
        while (reader.ReadLine() is { } line)
            text.Append(line.StartsWith("#include ", StringComparison.Ordinal) ? Read(line[9..]) : line).Append('\n');
        return text.ToString();
    }

    /// <summary>
    /// Serves shaders and programs alike, since both functions for the log have the same signature.
    /// </summary>
    private static InvalidOperationException Failure(string what, delegate* unmanaged<uint, int, int*, byte*, void> ask, uint item)
    {
        // A longer log is cut to fit, including its terminating zero; the returned length doesn't
        // count that zero.
        var text = stackalloc byte[4096];
        int length;
        ask(item, 4096, &length, text);
        return new InvalidOperationException($"The shader {what} does not compile: {Encoding.UTF8.GetString(text, length)}");
    }
}
