using Diorama;

namespace Brevonet;

/// <summary>One request to <see cref="ResourcesModule"/>. It starts when one of the module's places is free, and answers once.</summary>
public abstract class ResLoader
{
    private static readonly PerSession<int> Count = new(() => 0);

    private readonly int _game = GameFrameEntry.GameNumber;
    private readonly ResourcesModule _module;
    private readonly ResourcesModule.LoadAssetCompleteHandler? _onComplete;

    private protected ResLoader(ResourcesModule module, string packName, ResourcesModule.LoadAssetCompleteHandler? onComplete) =>
        (_module, PackName, _onComplete) = (module, packName, onComplete);

    /// <summary>0 until it starts.</summary>
    public int id { get; private set; }

    public LoadState State { get; private set; }

    public virtual bool isComplete => State is LoadState.State_Error or LoadState.State_Complete;

    internal string PackName { get; }

    /// <param name="isImmediate">Whether it waits for no place.</param>
    public virtual void Start(bool isImmediate)
    {
        id = ++Count.Value;
        State = LoadState.State_Loading;
        if (isImmediate)
            LoadBundle();
        else
            _module.Enqueue(this);
    }

    public virtual void LoadBundle() => Run().Watch(PackName);

    /// <summary>A missing pack gives an answer, too, without <see cref="ResourcesInfo.MyAssetBundle"/>.</summary>
    private protected abstract Task<ResourcesInfo> Load();

    private async Task Run()
    {
        ResourcesInfo info;
        try
        {
            info = await Load();
        }
        catch
        {
            // What builds a scene may fail; its place is free again.
            State = LoadState.State_Error;
            _module.Finish(this);
            throw;
        }
        State = info.isReady || this is SceneLoader ? LoadState.State_Complete : LoadState.State_Error;
        if (State == LoadState.State_Error)
            CLog.Warning($"Cant load AB : {PackName}");
        _module.Finish(this);
        // Callers of a game that has been left since are gone.
        if (_game == GameFrameEntry.GameNumber)
            _onComplete?.Invoke(info);
    }
}
