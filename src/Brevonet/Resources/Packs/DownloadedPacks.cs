using Diorama;

namespace Brevonet;

/// <summary>Packs that were downloaded after the installation. They take precedence over the installed ones.</summary>
internal static class DownloadedPacks
{
    private static readonly PerSession<bool> AreLookedFor = new(static () => Directory.Exists(Folder) && Directory.EnumerateFileSystemEntries(Folder).Any());

    private static string Folder => GamePath.Instance.PatchFolder;

    /// <summary>The path for a download of the pack. It contains the version, so that an old file is never used for a newer list.</summary>
    public static string PathOf(BundleAssetInfo pack)
    {
        AreLookedFor.Value = true;
        return $"{Folder}{(pack.ObfuscatorName.Length > 0 ? pack.ObfuscatorName : pack.BundleName)}.{pack.Check?.MD5 ?? $"{pack.Version}"}";
    }

    public static string? Find(BundleAssetInfo pack) => AreLookedFor.Value && PathOf(pack) is var path && File.Exists(path) ? path : null;
}
