namespace Brevonet;

/// <summary>Waits for a pack and its dependencies. Logs a failure once.</summary>
internal sealed class PackWait(string packName)
{
    public float Progress => Pack is null ? AssetBundleManager.ProgressOf(packName) : 1;

    /// <summary>Null until <see cref="Look"/> finds it. An open pack is kept from the start, because it may be unloaded before it is used.</summary>
    public AssetPack? Pack { get; private set; } = AssetBundleManager.Look(packName).Pack;

    /// <summary>The pack could not be loaded.</summary>
    public bool HasFailed { get; private set; }

    /// <returns>False while the pack is loading.</returns>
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
