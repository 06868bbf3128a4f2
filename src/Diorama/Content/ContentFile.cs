/*
 * Reads a file's bytes through Reader if there is one, otherwise from Path on disk.
 */
namespace Diorama.Content;

internal readonly record struct ContentFile(string? Path, Func<byte[]>? Reader)
{
    public byte[] Read() => Reader == null ? File.ReadAllBytes(Path!) : Reader();

    public Stream Open() => Reader == null ? File.OpenRead(Path!) : new MemoryStream(Reader(), writable: false);
}
