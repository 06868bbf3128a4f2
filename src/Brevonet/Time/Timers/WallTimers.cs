using Diorama;

namespace Brevonet;

internal sealed class WallTimers
{
    private readonly Dictionary<int, TimeModule.CompleteHandler> _handlers = [];
    private readonly Dictionary<int, double> _deadlines = [];
    private readonly HashSet<int> _countdowns = [];
    private readonly List<int> _due = [];

    public IntervalTimers EveryMillisecond { get; } = new(1);
    public IntervalTimers EverySecond { get; } = new(1000);
    public IntervalTimers EveryMinute { get; } = new(60_000);

    public void Begin(double now)
    {
        EveryMillisecond.Begin(now);
        EverySecond.Begin(now);
        EveryMinute.Begin(now);
    }

    public void AddDeadline(int id, double deadline, bool isCountdown, TimeModule.CompleteHandler handler)
    {
        _deadlines.Add(id, deadline);
        _handlers.Add(id, handler);
        if (isCountdown)
            _countdowns.Add(id);
    }

    public void MoveCountdowns(double milliseconds)
    {
        foreach (var id in _countdowns)
            _deadlines[id] += milliseconds;
    }

    public void Remove(int id)
    {
        _handlers.Remove(id);
        _deadlines.Remove(id);
        _countdowns.Remove(id);
        EveryMillisecond.Remove(id);
        EverySecond.Remove(id);
        EveryMinute.Remove(id);
    }

    public void Clear()
    {
        _handlers.Clear();
        _deadlines.Clear();
        _countdowns.Clear();
        EveryMillisecond.Clear();
        EverySecond.Clear();
        EveryMinute.Clear();
    }

    public void Update(double now)
    {
        Complete(now);
        EverySecond.Update(now, _deadlines);
        EveryMillisecond.Update(now, _deadlines);
        EveryMinute.Update(now, _deadlines);
    }

    private void Complete(double now)
    {
        foreach (var (id, deadline) in _deadlines)
            if (now >= deadline)
                _due.Add(id);

        foreach (var id in _due)
        {
            // Another handler may have removed it.
            if (!_handlers.TryGetValue(id, out var handler))
                continue;
            try
            {
                handler(id);
            }
            catch (Exception error)
            {
                Log.Error(error, $"timer {id}");
            }
            Remove(id);
        }
        _due.Clear();
    }
}
