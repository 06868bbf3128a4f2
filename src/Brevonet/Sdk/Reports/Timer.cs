using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>Measures playing time and reports it every half minute, and the rest at each pause or stop.</summary>
internal sealed class Timer(Action<int> step)
{
    private const float SliceLength = 30; // seconds

    private float _total;
    private float _slice;
    private bool _isPaused;
    private bool _isStarted;

    public int TotalTime => (int)_total; // seconds

    public void Update()
    {
        if (!_isStarted || _isPaused)
            return;
        // Long frames are ignored, because the game was stalled and not played.
        var passed = FrameTime.Step(useTimeScale: false, 0, Clock.RealDelta);
        _total += passed;
        _slice += passed;
        if (_slice >= SliceLength)
            TellSlice();
    }

    public void Start()
    {
        (_total, _slice) = (0, 0);
        (_isPaused, _isStarted) = (false, true);
    }

    public void Stop()
    {
        if (!_isStarted)
            return;
        TellSlice();
        (_total, _isPaused, _isStarted) = (0, false, false);
    }

    public void Pause()
    {
        if (!_isStarted)
            return;
        _isPaused = true;
        TellSlice();
    }

    public void Continue() => _isPaused = false;

    private void TellSlice()
    {
        var seconds = (int)_slice;
        _slice = 0;
        if (seconds > 0)
            step(seconds);
        else
            CLog.Warning("上报：计时器步长为0，不触发回调");
    }
}
