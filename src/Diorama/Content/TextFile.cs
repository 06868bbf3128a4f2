/*
 * Keeps a loaded file as raw bytes and decodes them only when the text is first read, then caches
 * the result.
 */
using System.Text;
using Diorama.Tools;

namespace Diorama.Content;

public sealed class TextFile : ILoaded
{
    private string? _text;

    private readonly string _name;

    internal TextFile(byte[] bytes, string name) => (Bytes, _name) = (bytes, name);

    public string Text => _text ??= new StreamReader(new MemoryStream(Bytes), Encoding.UTF8).ReadToEnd();
    public byte[] Bytes { get; }

    /// <summary>
    /// A decoded char takes two bytes: 10 ASCII bytes count as 10 before the text is read and 30
    /// after.
    /// </summary>
    LoadedObject ILoaded.Describe() => new(LoadedKind.Text, _name, nameof(TextFile), Bytes.Length + (_text?.Length ?? 0) * 2L);
}
