/*
 * Opens a pack from a local file or folder. The constructor hands Place to Open; Place prefers the
 * path of an asset that is already in the installed content and otherwise adds the file or folder
 * to the content under the pack's name.
 */
using Diorama.Content;

namespace Brevonet;

public sealed class FileBundleOpenRequest : BundleOpenRequest
{
    public FileBundleOpenRequest(string path, uint crc, ulong offset) : this(Path.GetFileName(path), path, offset) { }

    internal FileBundleOpenRequest(string packName, string path, ulong offset) => Opening = Open(packName, () => Place(packName, path, (int)offset));

    public override bool IsError() => false;

    public override float Progress() => IsDone() ? 1 : Placing.IsCompleted ? 0.5f : 0; // loading the main asset is the second half

    private static async Task<string?> Place(string packName, string path, int offset)
    {
        if (offset == 0 && PlaceInPackage(packName, path) is { } place)
            return place;
        return Directory.Exists(path) ? PackBooks.Current.Value.Content.AddFolder(packName, path) : await PackBooks.Current.Value.Content.AddFile(packName, path, offset);
    }

    // Most packs are installed files whose paths match their names. Returns null for others.
    private static string? PlaceInPackage(string packName, string path)
    {
        // Pack names are compared in lower case with forward slashes, so "UI\Shop.ab" below the
        // installed folder becomes "ui/shop.ab".
        var content = Path.GetRelativePath(AppSetting.StreamingAssetsPath, path).Replace('\\', '/').ToLowerInvariant();
        var place = PackNames.PlaceOf(packName);
        if (Assets.List(content).Count > 0)
            return content == place ? content : null;
        // For the place "ui/shop.ab", the file "ui/shop.png" fits, since both have the stem
        // "ui/shop".
        return Path.HasExtension(content) && Assets.Exists(content) && Path.ChangeExtension(content, null) is var stem && (stem == place || stem == Path.ChangeExtension(place, null)) ? content : null;
    }
}
