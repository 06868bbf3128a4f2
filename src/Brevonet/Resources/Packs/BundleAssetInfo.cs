namespace Brevonet;

/// <summary>The location of an asset pack. The path is empty if the pack isn't listed.</summary>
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
    public string? RandomSeed { get; } // the key of an encrypted pack

    public bool IsInApp { get; init; } = true;

    public DownloadCheck? Check { get; init; } // null if the list has no valid size and checksum
}
