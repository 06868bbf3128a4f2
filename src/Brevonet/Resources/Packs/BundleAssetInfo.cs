namespace Brevonet;

/// <summary>Where an asset pack lies. Its path is empty when the pack isn't listed.</summary>
public sealed record BundleAssetInfo(string BundleName, string LocalPath)
{
    public BundleAssetInfo(string bundleName, string localPath, string remoteUrl, int version, bool isEncrypted, string obfuscatorName, string? randomSeed, bool isInApp) : this(bundleName, localPath)
    {
        (RemoteURL, Version, IsEncrypAB, ObfuscatorName, RandomSeed, IsInApp) = (remoteUrl, version, isEncrypted, obfuscatorName, randomSeed, isInApp);
        if (CLog.IsWritten(LogTAG.AssetBundlesDetailed))
            CLog.Log(LogTAG.AssetBundlesDetailed, $"CreateBundleAssetInfo:BundleName=[{bundleName}] LocalPath=[{localPath}] RemoteURL=[{remoteUrl}] Version=[{version}]  IsEncrypAB=[{isEncrypted}] obfuscatorName[{obfuscatorName}] randomSeed[{(randomSeed is null ? "" : "***")}] isInApp[{isInApp}]");
    }

    public string RemoteURL { get; set; } = "";
    public int Version { get; set; }
    public bool IsEncrypAB { get; }
    public string ObfuscatorName { get; set; } = "";

    /// <summary>The key of enciphered packs.</summary>
    public string? RandomSeed { get; }

    public bool IsInApp { get; init; } = true;

    /// <summary>What the list says of the file; null when that is no size and digest.</summary>
    public DownloadCheck? Check { get; init; }
}
