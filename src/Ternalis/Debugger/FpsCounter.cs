using Brevonet;

namespace CommonGameModule.Debugger;

public sealed class FpsCounter
{
    private float _interval;
    private float _passed;
    private float _left;
    private int _frames;

    public FpsCounter(float updateInterval) => UpdateInterval = updateInterval;

    public float UpdateInterval // seconds; a change restarts the measurement
    {
        get => _interval;
        set
        {
            if (value <= 0)
            {
                CLog.Error("FpsCounter:Update interval is invalid.");
                return;
            }
            _interval = value;
            (CurrentFps, _passed, _left, _frames) = (0, 0, 0, 0);
        }
    }

    public float CurrentFps { get; private set; } // average of the last complete interval

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        _passed += realElapseSeconds;
        _left -= realElapseSeconds;
        _frames++;
        if (_left > 0)
            return;

        CurrentFps = _passed > 0 ? _frames / _passed : 0;
        (_passed, _frames) = (0, 0);
        _left += _interval;
    }
}
