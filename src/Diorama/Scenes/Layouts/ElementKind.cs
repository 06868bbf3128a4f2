/*
 * Describes an element type as a factory plus a table from attribute names to parsers and typed
 * setters. Of creates a kind, and chained With calls or their typed shorthands fill its table.
 * Reading a text yields a setter that can be applied to any number of targets.
 */
using System.Numerics;

namespace Diorama.Scenes;

/// <summary>An element type of layout files: what it creates, and its attributes.</summary>
internal sealed class ElementKind(Type type, Func<string, Node, object> make, ElementKind? basis = null)
{
    private static readonly string[] General = ["name", "style", "when", "src", "caption", .. PlacementReader.Attributes];
    /// <summary>
    /// Shared by all kinds, so that the order numbers of a kind and its basis can be compared.
    /// </summary>
    private static int _count;

    private readonly Dictionary<string, AttributeKind> _attributes = [];

    public Type Type => type;
    public Func<string, Node, object> Make => make;

    public static ElementKind Of<T>(Func<string, Node, T> make, ElementKind? basis = null) where T : class => new(typeof(T), make, basis);

    public static bool IsGeneral(string attribute) => General.Contains(attribute); // handled by the reader itself

    /// <summary>
    /// An attribute of this kind hides one of the same name in its basis; null if the whole chain
    /// lacks it.
    /// </summary>
    public AttributeKind? Find(string attribute) => _attributes.GetValueOrDefault(attribute) ?? basis?.Find(attribute);

    // The other value is the default, also restored when a state ends. The text is read once for all nodes.
    public ElementKind With<T, TValue>(string name, string other, Func<string, TValue> read, Action<T, TValue> set)
    {
        _attributes[name] = new AttributeKind(Interlocked.Increment(ref _count), other, text =>
        {
            // Parsing happens here, before any target exists, so a bad text throws once and not
            // for each node.
            var value = read(text);
            return target => set((T)target, value);
        });
        return this;
    }

    public ElementKind Text<T>(string name, Action<T, string> set) => With(name, "", static text => text, set);

    /// <summary>
    /// The default is written in the invariant culture because Number parses it that way: 0.5 must
    /// become "0.5", not "0,5".
    /// </summary>
    public ElementKind Number<T>(string name, float other, Action<T, float> set) =>
        With(name, FormattableString.Invariant($"{other}"), static text => AttributeText.Number(text), set);

    public ElementKind Flag<T>(string name, bool other, Action<T, bool> set) => With(name, other ? "true" : "false", AttributeText.Flag, set);

    public ElementKind Color<T>(string name, string other, Action<T, Rgba> set) => With(name, other, AttributeText.Color, set);

    public ElementKind Vector<T>(string name, string other, Action<T, Vector3> set) => With(name, other, AttributeText.Triple, set);

    public ElementKind Choice<T, TValue>(string name, TValue other, Action<T, TValue> set) where TValue : struct, Enum =>
        With(name, other.ToString(), AttributeText.Choice<TValue>, set);
}
