using System.Collections;

namespace Brevonet;

/// <summary>Opens one pack. Routines may wait for it as an enumerator.</summary>
public abstract class BundleOpenRequest : IEnumerator
{
    /// <summary>Null until it is open, and when it is no pack.</summary>
    public AssetPack? m_assetBundle { get; protected set; }

    public object? Current => null;

    /// <summary>Ends when the pack is open, or can't be.</summary>
    internal Task Opening { get; private protected set; } = Task.CompletedTask;

    public bool MoveNext() => !IsDone();

    public void Reset() { }

    public virtual bool IsDone() => Opening.IsCompleted;

    public abstract bool IsError();

    /// <summary>From 0 to 1.</summary>
    public abstract float Progress();

    /// <summary>What can't be opened is no pack; the manager tells so.</summary>
    private protected async Task Open(string packName, Func<Task<string?>> find)
    {
        try
        {
            if (await find() is { } path)
                m_assetBundle = await AssetPack.Open(packName, path);
        }
        catch (Exception error)
        {
            CLog.Warning($"{packName}: {error.Message}");
        }
    }
}
