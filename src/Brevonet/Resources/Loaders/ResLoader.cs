using Diorama;

namespace Brevonet;

/// <summary>One request to <see cref="ResourcesModule"/>. Starts when one of the module's slots is free and calls back once.</summary>
public abstract class ResLoader
{
    private static readonly PerSession<int> Count = new(() => 0);

    private readonly int _game = GameFrameEntry.GameNumber;
    private readonly ResourcesModule _module;
    private ResourcesModule.LoadAssetCompleteHandler? _onComplete;
    private ResourcesInfo? _info;

    private protected ResLoader(ResourcesModule module, string packName, ResourcesModule.LoadAssetCompleteHandler? onComplete) =>
        (_module, PackName, _onComplete) = (module, packName, onComplete);

    public int id { get; private set; } // 0 until it starts

    public LoadState State { get; private set; }

    public virtual bool isComplete => State is LoadState.State_Error or LoadState.State_Complete;

    internal string PackName { get; }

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

    public virtual void Complete()
    {
        State = LoadState.State_Complete;
        _module.Finish(this);
        FireEvent();
    }

    public virtual void Error()
    {
        State = LoadState.State_Error;
        CLog.Warning($"Cant load AB : {PackName}");
        _module.Finish(this);
        FireEvent();
    }

    public void FireEvent()
    {
        var answer = _onComplete;
        _onComplete = null;
        // Skips callbacks of a game that has ended since.
        if (_game == GameFrameEntry.GameNumber)
            answer?.Invoke(_info ?? new ResourcesInfo(PackName, null, [], []));
    }

    private protected abstract Task<ResourcesInfo> Load(); // without MyAssetBundle if the pack is missing

    private async Task Run()
    {
        try
        {
            _info = await Load();
        }
        catch
        {
            // Building a scene may throw; the slot is free again.
            State = LoadState.State_Error;
            _module.Finish(this);
            throw;
        }
        if (_info.isReady || this is SceneLoader)
            Complete();
        else
            Error();
    }
}
