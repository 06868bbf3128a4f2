namespace Diorama;

/// <summary>Work that waits for the main thread. What the game awaits comes back through here, at the start of a frame.</summary>
internal sealed class MainThread : SynchronizationContext
{
    private readonly Lock _gate = new();
    private readonly SynchronizationContext? _former = Current;
    private List<(SendOrPostCallback Call, object? State)> _waiting = [];
    private List<(SendOrPostCallback Call, object? State)> _running = [];
    private volatile int _id;
    private bool _closed;

    public MainThread() => Move();

    public bool IsCurrent => Environment.CurrentManagedThreadId == _id;

    /// <summary>From now on the calling thread is the main one. The former must have ended its work.</summary>
    public void Move()
    {
        _id = Environment.CurrentManagedThreadId;
        SetSynchronizationContext(this);
    }

    public override void Post(SendOrPostCallback call, object? state)
    {
        lock (_gate)
        {
            if (!_closed)
                _waiting.Add((call, state));
        }
    }

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (!IsCurrent)
            throw new NotSupportedException("Waiting for the main thread would stop a frame. Use App.Post.");
        call(state);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Does what has been waiting; what that adds waits for the next frame.</summary>
    public void Run()
    {
        lock (_gate)
            (_waiting, _running) = (_running, _waiting);
        foreach (var (call, state) in _running)
        {
            try
            {
                call(state);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
        _running.Clear();
    }

    public void Close()
    {
        lock (_gate)
        {
            _closed = true;
            _waiting.Clear();
        }
        if (IsCurrent)
            SetSynchronizationContext(_former);
    }
}
