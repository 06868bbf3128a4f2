namespace Diorama.Content;

/// <summary>Where an asset's bytes are: in a file, or in memory.</summary>
internal readonly record struct ContentFile(string? Path, byte[]? Bytes)
{
    public byte[] Read() => Bytes ?? File.ReadAllBytes(Path!);

    public Stream Open() => Bytes == null ? File.OpenRead(Path!) : new MemoryStream(Bytes, writable: false);
}
