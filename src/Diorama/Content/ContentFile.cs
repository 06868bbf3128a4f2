namespace Diorama.Content;

/// <summary>An asset's bytes: a file, or something of the game's own that reads them.</summary>
internal readonly record struct ContentFile(string? Path, Func<byte[]>? Reader)
{
    public byte[] Read() => Reader == null ? File.ReadAllBytes(Path!) : Reader();

    public Stream Open() => Reader == null ? File.OpenRead(Path!) : new MemoryStream(Reader(), writable: false);
}
