using Diorama.Content;

namespace Brevonet;

/// <summary>Opens a local pack.</summary>
public sealed class FileBundleOpenRequest : BundleOpenRequest
{
    /// <param name="crc">Not used.</param>
    /// <param name="offset">Bytes to skip at the start of the file.</param>
    public FileBundleOpenRequest(string path, uint crc, ulong offset) : this(Path.GetFileName(path), path, offset) { }

    internal FileBundleOpenRequest(string packName, string path, ulong offset) => Opening = Open(packName, () => Place(packName, path, (int)offset));

    public override bool IsError() => false;

    /// <summary>0.5 when the pack is found; loading its main asset is the rest.</summary>
    public override float Progress() => IsDone() ? 1 : Placing.IsCompleted ? 0.5f : 0;

    private static async Task<string?> Place(string packName, string path, int offset)
    {
        if (offset == 0 && PlaceInPackage(packName, path) is { } place)
            return place;
        return Directory.Exists(path) ? PackBooks.Current.Value.Content.AddFolder(packName, path) : await PackBooks.Current.Value.Content.AddFile(packName, path, offset);
    }

    // Most packs are installed files whose paths match their names. Returns null for others.
    private static string? PlaceInPackage(string packName, string path)
    {
        var content = Path.GetRelativePath(AppSetting.StreamingAssetsPath, path).Replace('\\', '/').ToLowerInvariant();
        var place = PackNames.PlaceOf(packName);
        if (Assets.List(content).Count > 0)
            return content == place ? content : null;
        return Path.HasExtension(content) && Assets.Exists(content) && Path.ChangeExtension(content, null) is var stem && (stem == place || stem == Path.ChangeExtension(place, null)) ? content : null;
    }
}
