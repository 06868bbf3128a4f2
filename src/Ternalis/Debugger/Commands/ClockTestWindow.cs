/*
 * Draws buttons that set the clock's scale or leap forward in time; a leap moves the wall clock
 * and the server time together and then lets the game look for a new day.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis;

namespace CommonGameModule.Debugger;

// Restarting the game resets both speed and clock.
public sealed class ClockTestWindow : ScrollableDebuggerWindowBase
{
    private static readonly float[] Speeds = [0, 0.25f, 0.5f, 1, 2, 4, 8];

    private static readonly (string Name, TimeSpan Length)[] Leaps =
        [("+10 minutes", TimeSpan.FromMinutes(10)), ("+1 hour", TimeSpan.FromHours(1)), ("+1 day", TimeSpan.FromDays(1)), ("+1 week", TimeSpan.FromDays(7)), ("+30 days", TimeSpan.FromDays(30))];

    protected override void DrawScrollableContent()
    {
        BeginSection("Speed");
        DrawInfoRow("Now", $"{InfoText.Of(Clock.Scale)}x");
        DebugGui.BeginRow();
        foreach (var speed in Speeds)
            if (DebugGui.Button($"{InfoText.Of(speed)}x"))
                Clock.Scale = speed;
        DebugGui.EndRow();
        EndSection();

        BeginSection("Clock and day");
        DrawInfoRow("Device", $"{Clock.Wall.LocalDateTime:yyyy-MM-dd HH:mm:ss}");
        DrawInfoRow("Game", $"{TimeUtil.GetNowDateTime():yyyy-MM-dd HH:mm:ss}");
        foreach (var (name, length) in Leaps)
            if (DebugGui.Button(name))
                Leap(length);
        EndSection();
    }

    private static void Leap(TimeSpan length)
    {
        // Both clocks move by the same length, so the distance between them stays as it was.
        Clock.SetWall(Clock.Wall + length);
        // Counted in whole seconds: a leap of one hour adds 3600.
        TimeUtil.severTime += (long)length.TotalSeconds;
        // Comes after both clocks have moved, so that the check works with the new time.
        if (MineGameMain.EnterGame)
            GlobalData.CheckNewDay();
    }
}
