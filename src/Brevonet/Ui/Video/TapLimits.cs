using Diorama;

namespace Brevonet;

/// <summary>Ignores taps that come too soon after another tap, or after a video.</summary>
internal sealed class TapLimits(PerSession<double> nextVideo) // shared by all buttons of a kind
{
    private const float ClickCooldown = 1; // seconds
    private const float PlayCooldown = 5; // seconds

    private double _nextClick;

    public bool Accept()
    {
        var now = Clock.AlwaysNow;
        if (now < nextVideo.Value)
        {
            CLog.Log($"目前正处于视频播放CD中:{nextVideo.Value - now:0.0}");
            return false;
        }
        if (now < _nextClick)
        {
            CLog.Log($"目前正处于视频点击CD中{_nextClick - now:0.0}");
            return false;
        }
        _nextClick = now + ClickCooldown;
        return true;
    }

    public void BeginVideo() => nextVideo.Value = Clock.AlwaysNow + PlayCooldown;
}
