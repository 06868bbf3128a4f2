using System.Collections;

namespace Brevonet;

public abstract class BundleOpenRequest : IEnumerator
{
    public AssetPack? m_assetBundle { get; protected set; } // null until the pack is open, and if it is invalid

    public object? Current => null;

    internal Task Placing { get; private set; } = Task.CompletedTask; // done when its files are in the content folder
    internal Task Opening { get; private protected set; } = Task.CompletedTask; // done when it is open or has failed

    public bool MoveNext() => !IsDone();

    public void Reset() { }

    public virtual bool IsDone() => Opening.IsCompleted;

    public abstract bool IsError();

    public abstract float Progress(); // from 0 to 1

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
            // The pack stays null, which the manager reports.
            CLog.Warning($"{packName}: {error.Message}");
        }
    }
}
