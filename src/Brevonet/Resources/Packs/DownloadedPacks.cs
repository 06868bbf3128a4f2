using Diorama;

namespace Brevonet;

/// <summary>Packs that were fetched after the game was installed. They go before those that came with it.</summary>
internal static class DownloadedPacks
{
    private static readonly PerSession<bool> AreLookedFor = new(static () => Directory.Exists(Folder) && Directory.EnumerateFileSystemEntries(Folder).Any());

    private static string Folder => GamePath.Instance.PatchFolder;

    /// <summary>Where a download of the pack goes. The name tells its version, so that a newer list of packs finds no old file.</summary>
    public static string PathOf(BundleAssetInfo pack)
    {
        AreLookedFor.Value = true;
        return $"{Folder}{(pack.ObfuscatorName.Length > 0 ? pack.ObfuscatorName : pack.BundleName)}.{pack.Check?.MD5 ?? $"{pack.Version}"}";
    }

    public static string? Find(BundleAssetInfo pack) => AreLookedFor.Value && PathOf(pack) is var path && File.Exists(path) ? path : null;
}
