/*
 * Describes where a raw file lies, with defaults that suit a lookup without a result: no remote
 * address, version 0, in-app.
 */
namespace Brevonet;

/// <summary>The location of a file that is read as it is, without unpacking.</summary>
public sealed record RawAssetInfo
{
    public RawAssetInfo(string assetName, string localPath, string remoteUrl = "", int version = 0, bool isInApp = true)
    {
        (AssetName, LocalPath, RemoteURL, Version, IsInAPP) = (assetName, localPath, remoteUrl, version, isInApp);
        // Checked first, so that the message isn't built when the log is off.
        if (CLog.IsWritten(LogTAG.AssetBundles))
            CLog.AssetBundleLog($"CreateRawAssetInfo:AssetName=[{assetName}] LocalPath=[{localPath}] RemoteURL=[{remoteUrl}] Version=[{version}]");
    }

    public string AssetName { get; }
    public string LocalPath { get; }
    /// <summary>
    /// The settable values take part in the record's equality and hash code, so don't change them
    /// while an instance serves as a key.
    /// </summary>
    public string RemoteURL { get; set; }
    public int Version { get; set; }
    public bool IsInAPP { get; set; }
}
