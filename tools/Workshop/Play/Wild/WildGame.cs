using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>The desktop program without its window. It can be closed or killed, and restarted with the same files.</summary>
internal sealed class WildGame : IDisposable
{
    private const double Patience = 30;
    private const int FramesUntilSaved = 2;

    // Starts shortly before midnight, since events depend on the day.
    private static readonly DateTimeOffset FirstEvening = new(2026, 12, 30, 23, 45, 0, TimeSpan.Zero);

    // Parts of warnings that don't tell of a fault: of a damaged file, and of what each login does to the stored data.
    private static readonly string[] Expected = ["set aside", "数据全局存储", "GameData:强制"];

    private static readonly string[] Counted = [GameEvent.OnGameSuccess, GameEvent.OnGameTimeout, GameEvent.RestartGame, GameEvent.Revive, GameEvent.ADD_TIME];

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("wild-");
    private readonly ulong _seed;
    private IDisposable? _session;
    private Rules _rules = null!;
    private string? _error;

    public WildGame(ulong seed)
    {
        _seed = seed;
        Begin(FirstEvening.AddDays(seed));
    }

    public double Played { get; private set; } // seconds in all sessions

    public bool HasQuit { get; private set; } // with a button of the game, or killed

    public List<Moment>? Last { get; private set; } // the last frames while a kill is scheduled; otherwise null

    public Dictionary<string, int> Tally { get; } = [];

    public double Frame { get; set; } = 1 / 60.0; // seconds

    public string Folder => _folder.FullName; // the user folder

    public void Pass(double seconds)
    {
        for (var passed = 0.0; passed < seconds; passed += Frame)
            Step(Frame);
    }

    public void Step(double seconds)
    {
        if (HasQuit)
            return;
        _rules.Prepare();
        try
        {
            App.Step(seconds);
        }
        catch (Exception) when (Pilot.IsKilled)
        {
            // The process was killed during the frame.
        }
        Played += seconds;
        HasQuit |= Pilot.IsKilled;
        FindError();
        var claimed = HasQuit ? [] : _rules.Check();
        if (Last is null)
            return;
        Last.Add(new Moment(Progress.Now(), claimed));
        // Changes are saved at the end of the next frame, together with everything up to then.
        if (Last.Count > FramesUntilSaved + 1)
            Last.RemoveAt(0);
    }

    public void KillBefore(int replacement)
    {
        // Saves earlier changes first.
        Pass(FramesUntilSaved * Frame);
        if (HasQuit)
            return;
        // The game then ends as if the player had quit.
        Pilot.KillBefore(replacement);
        Last = [new Moment(Progress.Now(), [])];
    }

    public void Spare() // cancels the scheduled kill
    {
        Pilot.KillBefore(int.MaxValue);
        Last = null;
    }

    public bool PassUntil(Func<bool> done, double limit)
    {
        for (var passed = 0.0; !done(); passed += Frame)
        {
            if (passed >= limit || HasQuit)
                return false;
            Step(Frame);
        }
        return true;
    }

    public void Quit()
    {
        App.Quit();
        Step(Frame);
    }

    public void Restart(TimeSpan later, Action? between = null)
    {
        var start = Clock.Wall + later; // the clock may also go back
        End(); // kills the program if it is still running
        between?.Invoke();
        Begin(start);
    }

    public void ReturnByMenu()
    {
        GameFrameEntry.BackToGameGameMenu();
        Await(() => PlayButton is not null && TransitionAnima.state == TransitionAnimaType.Show, "The menu of games opens.");
        PlayButton!.Click();
        Await(() => MineGameMain.EnterGame && TransitionAnima.state == TransitionAnimaType.Show, "The game begins again from the menu.");
        Listen();
        _rules = new Rules();
    }

    public void Dispose()
    {
        End();
        _folder.Delete(recursive: true);
    }

    private void Begin(DateTimeOffset start)
    {
        (HasQuit, _error, Last) = (false, null, null);
        _session = App.Start(new AppOptions { Name = "Ternalis", Host = HostKind.Headless, DataFolder = Folder, Seed = _seed, WallStart = start }, DesktopStart.Run);
        Log.Written += entry =>
        {
            if (entry.Kind is not LogKind.Info && !Expected.Any(entry.Text.Contains) && !Pilot.IsKilled)
                _error ??= entry.Trace ?? entry.Text;
        };
        Listen();
        App.Quitting += () => HasQuit = true;
        _rules = new Rules();
        Await(() => MineGameMain.EnterGame, "The game starts.");
    }

    // Waits while no game is running, when the rules can't be checked.
    private void Await(Func<bool> done, string rule)
    {
        if (!App.AdvanceUntil(() => done() || _error is not null, Patience))
            throw new Fault(rule, $"It does not.\n{Pilot.Dump()}");
        FindError();
    }

    private void FindError()
    {
        if (_error is { } error)
            throw new Fault("Nothing goes wrong unseen.", error);
    }

    // Must be called for every new game, since the old one has removed all listeners.
    private void Listen()
    {
        foreach (var happened in Counted)
            MsgDispatcher.AddEventListener(happened, _ => Count(happened));
        MsgDispatcher.AddEventListener(GlobalEventType.OpenUI, args => Count(args[0].GetType().Name));
    }

    private static Button? PlayButton => Stage.Find("BtnPlay") as Button;

    public void Count(string what) => Tally[what] = Tally.GetValueOrDefault(what) + 1;

    private void End()
    {
        if (_session is not null)
            Spare();
        _session?.Dispose();
        _session = null;
    }
}
