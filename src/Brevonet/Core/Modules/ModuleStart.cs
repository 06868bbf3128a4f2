namespace Brevonet;

/// <summary>Initialises all registered modules, one after another and at most one a frame. When it is done, <see cref="GameFrameEntry.Start"/> may follow.</summary>
public sealed class ModuleStart
{
    private readonly Queue<GameFrameModule> _waiting = GameFrameEntry.GetAllModule();
    private bool _hasReported = true;

    /// <summary>Call it once a frame.</summary>
    /// <returns>True when every module has reported back.</returns>
    public bool Step()
    {
        if (!_hasReported)
            return false;
        if (!_waiting.TryDequeue(out var module))
            return true;

        _hasReported = false;
        GameFrameEntry.Initialize(module, () => _hasReported = true);
        return false;
    }
}
