namespace Brevonet;

/// <summary>Initialises all registered modules one after another, at most one per frame. Call <see cref="GameFrameEntry.Start"/> afterwards.</summary>
public sealed class ModuleStart
{
    private readonly Queue<GameFrameModule> _waiting = GameFrameEntry.GetAllModule();
    private bool _hasReported = true;

    public bool Step()
    {
        if (!_hasReported)
            return false;
        if (!_waiting.TryDequeue(out var module))
            return true; // all are initialised

        _hasReported = false;
        GameFrameEntry.Initialize(module, () => _hasReported = true);
        return false;
    }
}
