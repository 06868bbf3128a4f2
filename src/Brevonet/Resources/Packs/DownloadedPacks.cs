namespace Brevonet;

/// <summary>Packs that were downloaded after the installation. They take precedence over the installed ones.</summary>
internal static class DownloadedPacks
{
    // Contains the checksum or version, so that an old file is never used for a newer list.
    public static string PathOf(BundleAssetInfo pack) =>
        $"{GamePath.Instance.PatchFolder}{(pack.ObfuscatorName.Length > 0 ? pack.ObfuscatorName : pack.BundleName)}.{pack.Check?.MD5 ?? $"{pack.Version}"}";

    public static string? Find(BundleAssetInfo pack) => PathOf(pack) is var path && File.Exists(path) ? path : null;
}
