namespace Brevonet;

/// <summary>Where a file lies that is read as it stands.</summary>
public sealed record RawAssetInfo(string AssetName, string LocalPath, string RemoteURL = "", int Version = 0, bool IsInAPP = true);
