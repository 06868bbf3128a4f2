using Diorama;

namespace Brevonet;

internal sealed class IntervalTimers(int unit) // milliseconds
{
    private readonly Dictionary<int, EveryHandleEntry> _entries = [];
    private readonly List<KeyValuePair<int, EveryHandleEntry>> _pass = [];
    private double _last;

    public bool IsEmpty => _entries.Count == 0;

    public void Begin(double now) => _last = now;

    public void Add(int id, TimeModule.EveryHandle? handle, int interval)
    {
        if (handle is not null)
            _entries.Add(id, new EveryHandleEntry(handle, interval));
    }

    public void Remove(int id) => _entries.Remove(id);

    public void Clear() => _entries.Clear();

    public void Update(double now, Dictionary<int, double> deadlines)
    {
        // The clock has been set back, so the intervals restart.
        if (now < _last)
            _last = now;

        var elapsed = now - _last;
        if (elapsed < unit)
            return;
        _last = now;

        _pass.AddRange(_entries);
        foreach (var (id, entry) in _pass)
        {
            var remaining = deadlines.TryGetValue(id, out var deadline) ? (int)((long)(deadline - now) / unit) : 0;
            try
            {
                entry.Step(id, remaining, (float)(elapsed / unit));
            }
            catch (Exception error)
            {
                Log.Error(error, $"timer {id}");
            }
        }
        _pass.Clear();
    }
}
