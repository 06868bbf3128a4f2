using Diorama;

namespace Brevonet;

internal sealed class EngineTimers
{
    private readonly List<ModuleTimer> _everySecond = [];
    private readonly List<ModuleTimer> _once = [];
    private readonly List<ModuleTimer> _everyMinute = [];
    private readonly List<(List<ModuleTimer> Family, ModuleTimer Timer)> _new = [];
    private readonly List<int> _removed = [];

    public void AddEverySecond(ModuleTimer timer) => _new.Add((_everySecond, timer));

    public void AddOnce(ModuleTimer timer) => _new.Add((_once, timer));

    public void AddEveryMinute(ModuleTimer timer) => _new.Add((_everyMinute, timer));

    public void Remove(int id) => _removed.Add(id);

    public void Clear()
    {
        _everySecond.Clear();
        _once.Clear();
        _everyMinute.Clear();
        _new.Clear();
        _removed.Clear();
    }

    public void Update(float elapsed, float realElapsed, bool hasFocus)
    {
        foreach (var (family, timer) in _new)
            family.Add(timer);
        _new.Clear();

        // A timer and its every-second companion have the same id and are removed together.
        foreach (var id in _removed)
        {
            Remove(_everySecond, id);
            Remove(_once, id);
            Remove(_everyMinute, id);
        }
        _removed.Clear();

        if (!hasFocus)
            return;
        Tick(_everySecond, elapsed, realElapsed);
        Tick(_once, elapsed, realElapsed);
        Tick(_everyMinute, elapsed, realElapsed);
    }

    private static void Remove(List<ModuleTimer> timers, int id)
    {
        for (var i = timers.Count - 1; i >= 0; i--)
            if (timers[i].Id == id)
                timers.RemoveAt(i);
    }

    private void Tick(List<ModuleTimer> timers, float elapsed, float realElapsed)
    {
        // A callback may shut down the module and remove all timers.
        for (var i = 0; i < timers.Count; i++)
        {
            var timer = timers[i];
            try
            {
                timer.Tick(elapsed, realElapsed);
            }
            catch (Exception error)
            {
                Log.Error(error, $"timer {timer.Id}");
            }
            if (timer.IsComplete)
                _removed.Add(timer.Id);
        }
    }
}
