using Diorama.Storage;
using Diorama.Content;

namespace Brevonet;

/// <summary>Opens a pack that lies on this machine.</summary>
public sealed class FileBundleOpenRequest : BundleOpenRequest
{
    /// <param name="crc">Is not looked at.</param>
    /// <param name="offset">Bytes before the pack's own.</param>
    public FileBundleOpenRequest(string path, uint crc, ulong offset) : this(Path.GetFileName(path), path, offset) { }

    internal FileBundleOpenRequest(string packName, string path, ulong offset) => Opening = Open(packName, () => Find(packName, path, (int)offset));

    public override bool IsError() => false;

    public override float Progress() => IsDone() ? 1 : 0;

    /// <summary>Files of the content folder are read where they lie.</summary>
    private static async Task<string?> Find(string packName, string path, int offset)
    {
        var content = Path.GetRelativePath(Folders.Content, path).Replace('\\', '/').ToLowerInvariant();
        var isFolder = Assets.List(content).Count > 0;
        if (offset == 0 && (isFolder || (Assets.Exists(content) && Path.GetExtension(content).Length > 0)))
            return content;
        if (Directory.Exists(path))
        {
            Assets.AddFolder(path, $"packs/{packName}");
            return $"packs/{packName}";
        }
        var file = await Task.Run(() => File.ReadAllBytes(path));
        return PackContent.Add(packName, file[Math.Min(offset, file.Length)..]);
    }
}
