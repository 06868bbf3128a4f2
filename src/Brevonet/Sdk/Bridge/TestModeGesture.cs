using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace VyrSDK;

/// <summary>Requests the testing tools after five quick taps at the top or bottom of the screen. The game decides whether it shows any.</summary>
internal sealed class TestModeGesture : Component
{
    private const int Taps = 5;
    private const float Edge = 100; // pixels
    private const double LongestRun = 1; // seconds

    private int _taps;
    private double _end;

    protected override void OnFrame(float delta)
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Began } touch, ..])
            return;
        var isAtEdge = touch.Position.Y <= Edge || touch.Position.Y >= View.WindowSize.Y - Edge;
        if (!isAtEdge || Clock.RealNow > _end)
            (_taps, _end) = (0, Clock.RealNow + LongestRun);
        if (!isAtEdge || ++_taps < Taps)
            return;
        _taps = 0;
        Log.Info("触发测试模式：");
        MsgDispatcher.SendMessage(GlobalEventType.AppChangeTestMode, 1);
    }
}
