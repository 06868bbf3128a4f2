using System.IO.Compression;
using Diorama.Content;

namespace Brevonet;

/// <summary>Puts packs that lie outside the content folder, or are enciphered, where the engine finds their assets.</summary>
internal static class PackContent
{
    /// <param name="file">A ZIP archive of assets, or a single one, whose bytes tell what it is.</param>
    /// <returns>The path of the folder, or of the file.</returns>
    public static string Add(string packName, byte[] file)
    {
        var place = $"packs/{packName}";
        if (!file.AsSpan().StartsWith("PK\x03\x04"u8))
        {
            var path = place + EndingOf(file);
            Assets.AddFiles(new Dictionary<string, byte[]> { [path] = file });
            return path;
        }
        using var archive = new ZipArchive(new MemoryStream(file));
        Assets.AddFiles(archive.Entries.Where(static entry => entry.Name.Length > 0).ToDictionary(entry => $"{place}/{entry.FullName}", Read));
        return place;
    }

    private static byte[] Read(ZipArchiveEntry entry)
    {
        using var content = entry.Open();
        var bytes = new MemoryStream();
        content.CopyTo(bytes);
        return bytes.ToArray();
    }

    private static string EndingOf(ReadOnlySpan<byte> file) => file switch
    {
        [0x89, (byte)'P', (byte)'N', (byte)'G', ..] => ".png",
        [0xFF, 0xD8, ..] => ".jpg",
        [(byte)'O', (byte)'g', (byte)'g', (byte)'S', ..] => ".ogg",
        [(byte)'R', (byte)'I', (byte)'F', (byte)'F', ..] => ".wav",
        [(byte)'g', (byte)'l', (byte)'T', (byte)'F', ..] => ".glb",
        [(byte)'<', ..] => ".xml",
        _ => ".txt",
    };
}
