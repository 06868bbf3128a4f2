using System.Collections;

namespace Brevonet;

/// <summary>Opens one pack. Routines can wait for it as an enumerator.</summary>
public abstract class BundleOpenRequest : IEnumerator
{
    /// <summary>Null until the pack is open, and if it is invalid.</summary>
    public AssetPack? m_assetBundle { get; protected set; }

    public object? Current => null;

    /// <summary>Completes when the pack's files are in the content folder, or have failed.</summary>
    internal Task Placing { get; private set; } = Task.CompletedTask;

    /// <summary>Completes when the pack is open or has failed.</summary>
    internal Task Opening { get; private protected set; } = Task.CompletedTask;

    public bool MoveNext() => !IsDone();

    public void Reset() { }

    public virtual bool IsDone() => Opening.IsCompleted;

    public abstract bool IsError();

    /// <summary>From 0 to 1.</summary>
    public abstract float Progress();

    /// <summary>Errors leave the pack null; the manager reports them.</summary>
    /// <param name="place">Puts the pack's files into the content folder and returns their path there.</param>
    private protected async Task Open(string packName, Func<Task<string?>> place)
    {
        try
        {
            var placing = place();
            Placing = placing;
            if (await placing is not { } path)
                return;
            // The main asset may refer to assets in other packs.
            await AssetBundleManager.PlaceNeeded(packName);
            m_assetBundle = await AssetPack.Open(packName, path);
        }
        catch (Exception error)
        {
            CLog.Warning($"{packName}: {error.Message}");
        }
    }
}
