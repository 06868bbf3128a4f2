using Diorama;

namespace Brevonet;

/// <summary>Ignores taps that come too soon after another tap on the same button, or after a video from any button of the same kind.</summary>
/// <param name="nextVideo">The earliest time for the next video of this kind of button.</param>
internal sealed class TapLimits(PerSession<double> nextVideo)
{
    private const float ClickCooldown = 1;
    private const float PlayCooldown = 5;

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
