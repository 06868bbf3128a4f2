namespace Diorama;

/// <summary>Queue of work for the main thread. Code after an await also continues here, at the start of a frame.</summary>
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

    // The previous main thread must be idle.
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

    public void Run()
    {
        // Work that is added meanwhile waits for the next frame.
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
