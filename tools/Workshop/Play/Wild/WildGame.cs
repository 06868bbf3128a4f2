using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.Desktop;

namespace Workshop.Play.Wild;

/// <summary>The program as it runs on a desktop, without its window. It can be left or killed, and started again on the same files.</summary>
internal sealed class WildGame : IDisposable
{
    private const double Patience = 30;
    private const int FramesUntilSaved = 2;

    /// <summary>Days have events of their own, and at midnight a new one begins.</summary>
    private static readonly DateTimeOffset FirstEvening = new(2026, 12, 30, 23, 45, 0, TimeSpan.Zero);

    /// <summary>Part of the warning about a damaged file.</summary>
    private const string DamageReport = "set aside";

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

    /// <summary>Seconds played, all sessions together.</summary>
    public double Played { get; private set; }

    /// <summary>The player has left by himself, by a button of the game.</summary>
    public bool HasQuit { get; private set; }

    /// <summary>The last frames, while the program waits to be killed by <see cref="KillBefore"/>. Null: it doesn't.</summary>
    public List<Moment>? Last { get; private set; }

    /// <summary>How often what has happened.</summary>
    public Dictionary<string, int> Tally { get; } = [];

    public Tidiness Tidiness { get; private set; } = new();

    /// <summary>Seconds that a frame takes.</summary>
    public double Frame { get; set; } = 1 / 60.0;

    /// <summary>The folder of the player's files.</summary>
    public string Folder => _folder.FullName;

    /// <exception cref="Fault">A rule was broken meanwhile.</exception>
    public void Pass(double seconds)
    {
        for (var passed = 0.0; passed < seconds; passed += Frame)
            Step(Frame);
    }

    /// <summary>A single frame.</summary>
    /// <inheritdoc cref="Pass"/>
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
            // The end came in the middle of the frame.
        }
        Played += seconds;
        HasQuit |= Pilot.IsKilled;
        FindError();
        var claimed = HasQuit ? [] : _rules.Check();
        if (Last is null)
            return;
        Last.Add(new Moment(Progress.Now(), claimed));
        // A change is saved at the end of the next frame, with all that has happened until then.
        if (Last.Count > FramesUntilSaved + 1)
            Last.RemoveAt(0);
    }

    /// <summary>The program is killed before it replaces its next file but so many. The game ends there, as if the player had quit.</summary>
    public void KillBefore(int replacement)
    {
        // What was changed a moment ago is on the disk first.
        Pass(FramesUntilSaved * Frame);
        if (HasQuit)
            return;
        Pilot.KillBefore(replacement);
        Last = [new Moment(Progress.Now(), [])];
    }

    /// <summary>It goes on living after all.</summary>
    public void Spare()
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

    /// <summary>The window is closed.</summary>
    public void Quit()
    {
        App.Quit();
        Step(Frame);
    }

    /// <summary>Starts the program on the same files. If it still runs, it is killed.</summary>
    /// <param name="later">By the system's clock, which may have been put back.</param>
    /// <param name="between">Happens to the files meanwhile.</param>
    public void Restart(TimeSpan later, Action? between = null)
    {
        var start = Clock.Wall + later;
        End();
        between?.Invoke();
        Begin(start);
    }

    /// <summary>Leaves for the menu of games and begins anew from there, in the same program.</summary>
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
        _session = App.Start(new AppOptions { Name = "Ternalis", Host = HostKind.Headless, DataFolder = Folder, Seed = _seed, WallStart = start }, () =>
        {
            DesktopServices.Start();
            MineGameMain.Boot();
        });
        Log.Written += entry =>
        {
            if (entry.Kind is not LogKind.Info && !entry.Text.Contains(DamageReport) && !Pilot.IsKilled)
                _error ??= entry.Trace ?? entry.Text;
        };
        Listen();
        App.Quitting += () => HasQuit = true;
        (_rules, Tidiness) = (new Rules(), new Tidiness());
        Await(() => MineGameMain.EnterGame, "The game starts.");
    }

    /// <summary>For the time in which no game runs, so that its rules can't be asked.</summary>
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

    /// <summary>A game that ends drops all listeners.</summary>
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
