namespace Diorama.Motion;

/// <summary>Waiting inside routines. The code goes on after the tweens of the frame in which the wait is over.</summary>
public static class Wait
{
    /// <summary>Until the next frame, also at time scale 0.</summary>
    public static Task Frame(CancellationToken stop = default, TimeKind time = TimeKind.Game) => Waits.Until(0, time, null, stop);

    /// <summary>Until everything in this frame is done and drawn.</summary>
    public static Task FrameEnd(CancellationToken stop = default, TimeKind time = TimeKind.Game) => Waits.FrameEnd(time, stop);

    public static Task Seconds(float seconds, TimeKind time = TimeKind.Game, CancellationToken stop = default) => Waits.Until(seconds, time, null, stop);

    /// <summary>Until the test is true. It is asked once a frame, first in the next one.</summary>
    public static Task Until(Func<bool> test, CancellationToken stop = default, TimeKind time = TimeKind.Game) => Waits.Until(0, time, test, stop);

    private static Waits Waits => Session.Current.Waits;
}
