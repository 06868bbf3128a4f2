using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Ternalis;
using VyrSDK;

namespace Workshop.Tours;

/// <summary>Shows a new player's first level, the home screen, a later level that is won, and every window on the way.</summary>
internal sealed class Tour(string folder)
{
    // Long frames, since each one is drawn.
    private const double Frame = 0.1;

    private int _count;

    public void Walk()
    {
        SampleGame.UntilPlaying();
        // Players never see the frame rate.
        DebuggerSystem.I?.ActiveWindow = false;
        Shoot("level-1", 4);

        SampleGame.GoHome();
        Shoot("home", 3);
        Visit(Route.AtHome);
        foreach (var (name, open) in DesktopScreens.All)
        {
            open();
            Shoot(name, 1.5);
            Pilot.Hit(Key.Escape);
            App.Advance(0.5, Frame);
        }
        Toast.Instance.Show("Lack of gold");
        Player.AddInfiniteHp(3600);
        Shoot("toast", 1.5);

        SampleGame.StartLevel();
        Shoot("level", 4);
        Visit(Route.InLevel);
        GameControl.I.OnGameSuccess();
        Shoot("win", 3);

        SampleGame.GoHome();
        SampleGame.StartRings();
        Shoot("rings", 3);
        VisitConsole();
    }

    private void Visit(IReadOnlyList<WindowSample> stops)
    {
        foreach (var stop in stops)
        {
            if (SampleGame.Visit(stop) is not { } close)
                continue;
            Shoot(stop.Window.ToLowerInvariant(), 1.5);
            close();
            App.Advance(0.5, Frame);
        }
    }

    // Shows the testers' pages. They come last, since the console stays on the screen.
    private void VisitConsole()
    {
        // Like in a test build.
        SDKToolManager.Instance.IsDebugVer = true;
        Log.ShowInfo = true;
        CLog.SetIsShowLog(true);
        DebuggerSystem.Open();
        App.Advance(Frame, Frame);
        DebuggerSystem.I!.ActiveWindow = true;
        App.Advance(1, Frame);
        Shoot("console", 0);
        TestCommands.Register();
        var console = DebuggerSystem.I;
        console.ShowFullWindow = true;
        foreach (var path in console.Paths.ToList())
        {
            console.SelectDebuggerWindow(path);
            App.Advance(2 * Frame, Frame);
            if (DebugGui.Texts().FirstOrDefault(text => text.StartsWith("Take Sample", StringComparison.Ordinal)) is { } button)
                Pilot.Tap(DebugGui.Find(button)!.Value);
            Shoot($"console-{path.ToLowerInvariant().Replace('/', '-').Replace(' ', '-')}", 4 * Frame);
        }
    }

    private void Shoot(string name, double patience)
    {
        App.Advance(patience, Frame);
        Photo.Take(Path.Combine(folder, $"{++_count:00}-{name}.png"), hasSides: true);
    }
}
