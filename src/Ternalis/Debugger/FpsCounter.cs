using Brevonet;

namespace CommonGameModule.Debugger;

public sealed class FpsCounter
{
    private float _interval;
    private float _passed;
    private float _left;
    private int _frames;

    /// <param name="updateInterval">Seconds.</param>
    public FpsCounter(float updateInterval) => UpdateInterval = updateInterval;

    /// <summary>Seconds. A change restarts the measurement.</summary>
    public float UpdateInterval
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

    /// <summary>Average of the last complete interval.</summary>
    public float CurrentFps { get; private set; }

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
