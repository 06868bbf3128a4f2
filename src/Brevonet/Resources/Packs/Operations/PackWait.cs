namespace Brevonet;

/// <summary>Waits for a pack with all it needs, and logs once why it won't come.</summary>
internal sealed class PackWait(string packName)
{
    public float Progress => Pack is null ? AssetBundleManager.ProgressOf(packName) : 1;

    /// <summary>Null until <see cref="Look"/> finds it.</summary>
    public AssetPack? Pack { get; private set; }

    /// <summary>It won't come any more.</summary>
    public bool HasFailed { get; private set; }

    /// <returns>False while it is on its way.</returns>
    public bool Look()
    {
        if (Pack is not null || HasFailed)
            return true;
        (Pack, var error) = AssetBundleManager.Look(packName);
        HasFailed = error is not null;
        if (HasFailed)
            CLog.Error(error!);
        return Pack is not null || HasFailed;
    }
}
