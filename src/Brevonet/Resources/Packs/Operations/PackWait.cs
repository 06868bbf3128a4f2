namespace Brevonet;

/// <summary>Waits for a pack with all it needs, and notes why it won't come.</summary>
internal sealed class PackWait(string packName)
{
    private string? _error;
    private bool _isTold;

    /// <summary>Null while it is missing.</summary>
    public AssetPack? Look() => AssetBundleManager.GetLoadedAssetBundle(packName, out _error, out _)?.m_AssetBundle;

    /// <summary>Whether it won't come any more, which is logged once.</summary>
    public bool HasFailed()
    {
        if (_error is null && AssetBundleManager.IsComing(packName))
            return false;
        _error ??= $"{packName} is not available.";
        if (!_isTold)
            CLog.Error(_error);
        return _isTold = true;
    }
}
