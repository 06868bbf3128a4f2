namespace Diorama.Motion;

/// <summary>Waits for async routines. Code continues after the tweens of the frame in which the wait ends.</summary>
public static class Wait
{
    // Until the next frame, even at time scale 0.
    public static Task Frame(CancellationToken stop = default, TimeKind time = TimeKind.Game) => Waits.Until(0, time, null, stop);

    // Until this frame is finished and drawn.
    public static Task FrameEnd(CancellationToken stop = default, TimeKind time = TimeKind.Game) => Waits.FrameEnd(time, stop);

    public static Task Seconds(float seconds, TimeKind time = TimeKind.Game, CancellationToken stop = default) => Waits.Until(seconds, time, null, stop);

    // The test runs once per frame, starting with the next one.
    public static Task Until(Func<bool> test, CancellationToken stop = default, TimeKind time = TimeKind.Game) => Waits.Until(0, time, test, stop);

    private static Waits Waits => Session.Current.Waits;
}
