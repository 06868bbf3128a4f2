namespace Brevonet;

/// <summary>Where an asset pack lies. Its path is empty when the pack isn't listed.</summary>
public sealed record BundleAssetInfo(
    string BundleName,
    string LocalPath,
    string RemoteURL = "",
    int Version = 0,
    bool IsEncrypAB = false,
    string ObfuscatorName = "",
    string? RandomSeed = null,
    bool IsInApp = true);
