using System.IO.Compression;
using System.IO.MemoryMappedFiles;
using System.Security.Cryptography;
using Diorama;
using Diorama.Content;

namespace Brevonet;

/// <summary>Puts packs that are encrypted or lie elsewhere under the paths that layouts and code use. Local files are read in place.</summary>
internal sealed class PackContent
{
    private const int LargestFile = 1 << 28; // bytes; a small archive may unpack to more than the memory holds

    private readonly Dictionary<string, Entry> _entries = [];

    public string AddFolder(string packName, string folder)
    {
        var place = PackNames.PlaceOf(packName);
        return Find(packName, folder) ?? Keep(packName, folder, place, Assets.AddFolder(folder, place));
    }

    public async Task<string> AddFile(string packName, string path, int offset)
    {
        var file = new FileInfo(path);
        var source = $"{path}|{offset}|{file.Length}|{file.LastWriteTimeUtc.Ticks}";
        return Find(packName, source) ?? await Add(packName, source, () => Open(path, offset));
    }

    public async Task<string> AddBytes(string packName, Func<byte[]> read)
    {
        var (file, source) = await Background.Run(() => read() is var bytes ? (bytes, Convert.ToHexString(SHA256.HashData(bytes))) : default);
        return Find(packName, source) ?? await Add(packName, source, () => new MemoryStream(file, writable: false));
    }

    public void Clear()
    {
        // Not before the end of a game: layouts read their pictures only when they are built, even after the pack was unloaded.
        foreach (var entry in _entries.Values)
            entry.Files.Dispose();
        _entries.Clear();
    }

    // Returns null if the pack is new or its source has changed.
    private string? Find(string packName, string source) => _entries.GetValueOrDefault(packName) is { } entry && entry.Source == source ? entry.Path : null;

    // The stream holds a ZIP archive of assets or a single asset; the first bytes tell which.
    private async Task<string> Add(string packName, string source, Func<Stream> open)
    {
        var place = PackNames.PlaceOf(packName);
        var (path, files) = await Background.Run(() => Read(place, open));
        return Keep(packName, source, path, Assets.AddFiles(files));
    }

    private string Keep(string packName, string source, string path, IDisposable files)
    {
        _entries.GetValueOrDefault(packName)?.Files.Dispose();
        _entries[packName] = new Entry(source, path, files);
        return path;
    }

    private static (string Path, Dictionary<string, Func<byte[]>> Files) Read(string place, Func<Stream> open)
    {
        using var file = open();
        var start = new byte[4];
        start = start[..file.ReadAtLeast(start, start.Length, throwOnEndOfStream: false)];
        if (!start.AsSpan().SequenceEqual("PK\x03\x04"u8))
        {
            var path = WithEnding(place, start);
            return (path, new() { [path] = () => ReadAll(open()) });
        }
        file.Position = 0;
        using var archive = new ZipArchive(file);
        if (archive.Entries.FirstOrDefault(static entry => entry.Length > LargestFile) is { } huge)
            throw new InvalidDataException($"'{huge.FullName}' is too large.");
        return (place, archive.Entries.Where(static entry => entry.Name.Length > 0).Select(static entry => entry.FullName).ToDictionary(name => $"{place}/{name}", name => (Func<byte[]>)(() => ReadEntry(open, name))));
    }

    private static byte[] ReadEntry(Func<Stream> open, string name)
    {
        using var archive = new ZipArchive(open());
        return ReadAll(archive.GetEntry(name)!.Open());
    }

    private static byte[] ReadAll(Stream content)
    {
        using (content)
        {
            var bytes = new MemoryStream();
            content.CopyTo(bytes);
            return bytes.ToArray();
        }
    }

    private static Stream Open(string path, int offset)
    {
        var length = new FileInfo(path).Length - offset;
        if (offset == 0 || length <= 0)
            return length <= 0 ? Stream.Null : File.OpenRead(path);
        // Offsets in a ZIP archive are relative to its start, so the stream must begin there.
        using var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        return file.CreateViewStream(offset, length, MemoryMappedFileAccess.Read);
    }

    // Downloaded files may have a missing or wrong extension, but the engine needs the right one.
    private static string WithEnding(string place, ReadOnlySpan<byte> start)
    {
        var ending = start switch
        {
            [0x89, (byte)'P', (byte)'N', (byte)'G'] => ".png",
            [0xFF, 0xD8, ..] => ".jpg",
            [(byte)'O', (byte)'g', (byte)'g', (byte)'S'] => ".ogg",
            [(byte)'R', (byte)'I', (byte)'F', (byte)'F'] => ".wav",
            [(byte)'g', (byte)'l', (byte)'T', (byte)'F'] => ".glb",
            [(byte)'<', ..] => ".xml",
            _ => "",
        };
        if (ending.Length == 0)
            return Path.HasExtension(place) ? place : place + ".txt";
        return Path.GetExtension(place) is ".png" or ".jpg" or ".ogg" or ".wav" or ".glb" or ".xml" ? Path.ChangeExtension(place, ending) : place + ending;
    }

    private sealed record Entry(string Source, string Path, IDisposable Files);
}
