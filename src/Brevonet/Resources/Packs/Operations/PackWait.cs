namespace Brevonet;

/// <summary>Waits for a pack and its dependencies. Logs a failure once.</summary>
internal sealed class PackWait(string packName)
{
    public float Progress => Pack is null ? AssetBundleManager.ProgressOf(packName) : 1;

    // An open pack is kept from the start, because it may be unloaded before it is used.
    public AssetPack? Pack { get; private set; } = AssetBundleManager.Look(packName).Pack;

    public bool HasFailed { get; private set; }

    public bool Look()
    {
        if (Pack is not null || HasFailed)
            return true;
        (Pack, var error) = AssetBundleManager.Look(packName);
        HasFailed = error is not null;
        if (HasFailed)
            CLog.Error(error!);
        return Pack is not null || HasFailed; // false: still loading
    }
}
