namespace Brevonet;

/// <summary>A long-lived service of the framework. <see cref="GameFrameEntry"/> creates it and calls it in the order of priorities.</summary>
public abstract class GameFrameModule
{
    private Action? _initDone;
    private StartWatch? _watch;
    private bool _hasWarned;

    /// <summary>Only an initialised module is shut down.</summary>
    public bool IsInitialized { get; protected set; }

    public virtual int Priority => 0;

    /// <summary>Prepares the module, now or over several frames, and ends with <see cref="ReportInitialized"/>.</summary>
    public abstract void Init();

    /// <summary>Comes once, when all modules are initialised.</summary>
    public virtual void Start() { }

    public virtual void Update(float elapsed, float realElapsed) { }

    public virtual void AfterUpdate() { }

    public virtual void Shutdown() => IsInitialized = false;

    /// <summary>A module that was created after the start works without having been initialised.</summary>
    internal void WarnOfUse()
    {
        if (!_hasWarned)
            CLog.Warning($"Module '{GetType().Name}' is updated but was never initialised.");
        _hasWarned = true;
    }

    internal void Init(Action? done)
    {
        _initDone = done;
        _watch = new StartWatch(this);
        Init();
    }

    /// <summary>A module that is shut down may take as long as it likes to report back.</summary>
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
