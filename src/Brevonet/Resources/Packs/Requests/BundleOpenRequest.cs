using System.Collections;

namespace Brevonet;

/// <summary>Opens one pack. Routines may wait for it as an enumerator.</summary>
public abstract class BundleOpenRequest : IEnumerator
{
    /// <summary>Null until it is open, and when it is no pack.</summary>
    public AssetPack? m_assetBundle { get; protected set; }

    public object? Current => null;

    /// <summary>Ends when the pack's files are in the content, or can't be.</summary>
    internal Task Placing { get; private set; } = Task.CompletedTask;

    /// <summary>Ends when the pack is open, or can't be.</summary>
    internal Task Opening { get; private protected set; } = Task.CompletedTask;

    public bool MoveNext() => !IsDone();

    public void Reset() { }

    public virtual bool IsDone() => Opening.IsCompleted;

    public abstract bool IsError();

    /// <summary>From 0 to 1.</summary>
    public abstract float Progress();

    /// <summary>What can't be opened is no pack; the manager tells so.</summary>
    /// <param name="place">Puts its files into the content and returns their path there.</param>
    private protected async Task Open(string packName, Func<Task<string?>> place)
    {
        try
        {
            var placing = place();
            Placing = placing;
            if (await placing is not { } path)
                return;
            // The main asset may show what lies in other packs.
            await AssetBundleManager.PlaceNeeded(packName);
            m_assetBundle = await AssetPack.Open(packName, path);
        }
        catch (Exception error)
        {
            CLog.Warning($"{packName}: {error.Message}");
        }
    }
}
