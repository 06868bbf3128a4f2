using System.Text;

namespace Diorama.Content;

/// <summary>Any file as it stands.</summary>
public sealed class TextFile
{
    private string? _text;

    internal TextFile(byte[] bytes) => Bytes = bytes;

    public string Text => _text ??= new StreamReader(new MemoryStream(Bytes), Encoding.UTF8).ReadToEnd();
    public byte[] Bytes { get; }
}
