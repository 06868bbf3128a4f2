using Diorama;

namespace Brevonet;

internal sealed class LoopTimers
{
    private readonly List<LoopTimer> _timers = [];
    private readonly List<LoopTimer> _new = [];
    private readonly List<int> _removed = [];

    public void Add(LoopTimer timer)
    {
        _new.Add(timer);
        CLog.Log($"当前循环计时器个数：{_timers.Count}");
    }

    public void Remove(int id, Action<int>? onRemoved)
    {
        _removed.Add(id);
        if (onRemoved is not null && Find(id) is { } timer)
            onRemoved((int)timer.Elapsed);
    }

    public LoopTimer? Find(int id, string caller)
    {
        var timer = Find(id);
        if (timer is null)
            CLog.Warning($"{caller}，未找到对应ID[{id}]的数据类");
        return timer;
    }

    public void Clear()
    {
        _timers.Clear();
        _new.Clear();
        _removed.Clear();
    }

    public void Update(float elapsed, float realElapsed, bool hasFocus)
    {
        _timers.AddRange(_new);
        _new.Clear();

        foreach (var id in _removed)
            if (Find(id, "RemoveLoopTimer") is { } timer)
                _timers.Remove(timer);
        _removed.Clear();

        if (hasFocus)
            foreach (var timer in _timers)
                timer.Add(elapsed, realElapsed);
        Call(static timer => timer.Check());
    }

    public void HandPartialSteps() => Call(static timer => timer.HandPartialStep());

    private LoopTimer? Find(int id)
    {
        foreach (var timer in _timers)
            if (timer.Id == id)
                return timer;
        return null;
    }

    private void Call(Action<LoopTimer> step)
    {
        // A callback may shut down the module and remove all timers.
        for (var i = 0; i < _timers.Count; i++)
        {
            var timer = _timers[i];
            try
            {
                step(timer);
            }
            catch (Exception error)
            {
                Log.Error(error, $"timer {timer.Id}");
            }
        }
    }
}
