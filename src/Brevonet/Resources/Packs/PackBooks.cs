/*
 * Keeps the books on packs for one session. TakeArrived moves finished requests from Coming to
 * Loaded or notes an error. Hold and Release count the users; at zero a pack enters Leaving, and
 * CountDown drops it when its time is up. The dictionaries are keyed by pack name.
 */
using Diorama;

namespace Brevonet;

/// <summary>All packs that are loaded, loading, or about to be unloaded.</summary>
internal sealed class PackBooks
{
    public static readonly PerSession<PackBooks> Current = new(() => new PackBooks());

    public readonly Dictionary<string, LoadedAssetBundle> Loaded = [];
    public readonly Dictionary<string, BundleOpenRequest> Coming = [];
    public readonly Dictionary<string, string> Errors = [];
    public readonly Dictionary<string, string[]> Dependencies = [];
    public readonly Dictionary<string, int> Pending = []; // requests that wait for each loading pack

    public readonly List<AssetBundleLoadOperation> Operations = [];
    /// <summary>
    /// These packs are still in Loaded as well, so Hold can bring them back without loading.
    /// </summary>
    public readonly List<LoadedAssetBundle> Leaving = [];
    public readonly PackContent Content = new();
    /// <summary>
    /// Scratch list of TakeArrived, empty between calls.
    /// </summary>
    private readonly List<string> _arrived = [];

    public AssetBundleManifest? Manifest { get; set; }
    public List<string> Variants { get; set; } = [];
    public string BaseUrl { get; set; } = "";
    public bool KeepsAll { get; set; }
    public AssetBundleManager.LogMode LogMode { get; set; }
    public AssetBundleManager? Component { get; set; }

    /// <summary>
    /// The pack itself comes first; one without known dependencies yields just its own name.
    /// </summary>
    public IEnumerable<string> WithDependencies(string packName) => (Dependencies.GetValueOrDefault(packName) ?? []).Prepend(packName);

    public void TakeArrived()
    {
        // Finished names are gathered first, so Coming isn't changed while it is enumerated.
        foreach (var (name, request) in Coming)
            if (request.IsDone())
                _arrived.Add(name);
        foreach (var name in _arrived)
        {
            Coming.Remove(name, out var request);
            // The number of waiting requests becomes the first reference count, or 0 if none was
            // noted.
            Pending.Remove(name, out var count);
            if (request!.m_assetBundle is not { } pack)
                Errors.TryAdd(name, $"{name} is not a valid asset bundle.");
            else if (Errors.Remove(name) || !Loaded.ContainsKey(name))
                Loaded[name] = new LoadedAssetBundle(pack, name, count, (float)Clock.RealNow);
        }
        _arrived.Clear();
    }

    public void Hold(LoadedAssetBundle pack)
    {
        pack.m_ReferencedCount++;
        pack.m_retrieveStartTime = LoadedAssetBundle.NotCounting;
        Leaving.Remove(pack);
    }

    public void Release(string packName)
    {
        // KeepsAll is tested first, so the count isn't even lowered then. Going from 2 to 1 ends
        // here; going from 1 to 0 starts the countdown, by default from 60 seconds.
        if (KeepsAll || !Loaded.TryGetValue(packName, out var pack) || --pack.m_ReferencedCount != 0)
            return;
        pack.m_retrieveStartTime = AssetBundles.Utility.AssetUnloadinterval;
        Leaving.Add(pack);
    }

    public void CountDown(float seconds)
    {
        // Runs backwards, so that RemoveAt doesn't shift entries still to be visited.
        for (var i = Leaving.Count - 1; i >= 0; i--)
        {
            var pack = Leaving[i];
            pack.m_retrieveStartTime -= seconds;
            if (pack.m_retrieveStartTime > 0)
                continue;
            Leaving.RemoveAt(i);
            Loaded.Remove(pack.m_assetBundleName);
            if (CLog.IsWritten(LogTAG.AssetBundlesDetailed))
                CLog.Log(LogTAG.AssetBundlesDetailed, $"{pack.m_assetBundleName} has been unloaded successfully");
        }
    }

    /// <summary>
    /// Manifest, Variants, BaseUrl, LogMode and Component keep their values; only KeepsAll is reset
    /// with the collections.
    /// </summary>
    public void Clear()
    {
        Loaded.Clear();
        Coming.Clear();
        Errors.Clear();
        Dependencies.Clear();
        Pending.Clear();
        Operations.Clear();
        Leaving.Clear();
        Content.Clear();
        KeepsAll = false;
    }
}
