using System.Numerics;

namespace Diorama.Scenes;

/// <summary>The attributes of an element that the game has defined in <see cref="Markup"/>, including those of its style.</summary>
public sealed class Attributes
{
    private readonly LayoutSource _source;
    private readonly LayoutScope _scope;

    internal Attributes(LayoutSource source, LayoutScope scope)
    {
        _source = source;
        _scope = scope;
    }

    public string Text(string name, string other = "") => _source[name] ?? other;

    public float Number(string name, float other = 0) => Read(name, other, static text => AttributeText.Number(text));

    public bool Flag(string name, bool other = false) => Read(name, other, AttributeText.Flag);

    public Rgba Color(string name, Rgba other) => Read(name, other, AttributeText.Color);

    public Vector3 Vector(string name, Vector3 other = default) => Read(name, other, AttributeText.Triple);

    // The value is the name of a node in the same layout.
    public Node? Node(string name) => _source[name] is { } target ? _scope.Named<Node>(target) : null;

    private T Read<T>(string name, T other, Func<string, T> read)
    {
        if (_source[name] is not { } text)
            return other;
        try
        {
            return read(text);
        }
        catch (FormatException error)
        {
            _source.Complain($"{name}: {error.Message}");
            return other;
        }
    }
}
