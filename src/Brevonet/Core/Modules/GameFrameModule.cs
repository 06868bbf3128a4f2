namespace Brevonet;

/// <summary>A long-lived service. <see cref="GameFrameEntry"/> creates it and calls it in order of priority.</summary>
public abstract class GameFrameModule
{
    private Action? _initDone;
    private StartWatch? _watch;
    private bool _hasWarned;

    public bool IsInitialized { get; protected set; }

    public virtual int Priority => 0;

    /// <summary>May take several frames. Must end with <see cref="ReportInitialized"/>.</summary>
    public abstract void Init();

    public virtual void Start() { } // called once, when all modules are initialised

    public virtual void Update(float elapsed, float realElapsed) { }

    public virtual void AfterUpdate() { }

    public virtual void Shutdown() => IsInitialized = false;

    // A module created after the start is used without being initialised.
    internal void WarnOfUse()
    {
        if (!_hasWarned)
            CLog.Warning($"Module '{GetType().Name}' is updated but was never initialised.");
        _hasWarned = true;
    }

    internal void Init(Action? done)
    {
        _initDone = done;
        EndWatch(); // a module may be initialised again before it is ready
        _watch = new StartWatch(this);
        Init();
    }

    // Cancels the timeout for initialising.
    internal void EndWatch() => _watch?.Dispose();

    protected void ReportInitialized()
    {
        IsInitialized = true;
        EndWatch();
        var done = _initDone;
        _initDone = null;
        done?.Invoke();
    }
}
