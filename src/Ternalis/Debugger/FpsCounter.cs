using Brevonet;

namespace CommonGameModule.Debugger;

/// <summary>The frame rate, averaged over an interval of real time.</summary>
public sealed class FpsCounter
{
    private float _interval;
    private float _passed;
    private float _left;
    private int _frames;

    /// <param name="updateInterval">In seconds.</param>
    public FpsCounter(float updateInterval) => UpdateInterval = updateInterval;

    /// <summary>In seconds. Another one begins anew.</summary>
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

    /// <summary>That of the last interval which is over.</summary>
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
