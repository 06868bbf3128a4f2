using System.Diagnostics;
using System.Globalization;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Drawing.Effects;
using Diorama.Hosts;
using Diorama.Inputs;
using Diorama.Motion;
using Diorama.Net;
using Diorama.Scenes;
using Diorama.Sounds;
using Diorama.Storage;
using Diorama.Tools;
using Diorama.Tools.Gui;
using Diorama.Ui;

namespace Diorama;

/// <summary>Everything that lives as long as one run of the game. The static classes (App, Physics, Audio …) use the current session.</summary>
internal sealed class Session : IDisposable
{
    private static Session? _current;

    private readonly Frame _frame;
    private readonly Task[] _making = [];
    private Action? _boot; // runs in the first frame
    private int _suspensions;

    private Session(AppOptions options, Action boot)
    {
        _current = this;
        _boot = boot;
        Options = options;
        Time = new Timekeeper(options.WallStart ?? (options.Host == HostKind.Headless ? HeadlessHost.WallStart : null));
        Storage = new UserFolder(options);
        if (options.Host == HostKind.Desktop)
        {
            Options = options = WindowPlace.Recall(options, Storage.User);
            Log.UseFolder(Storage.User, options.IsQuiet);
            LibraryMemory.GiveBack();
            LibrarySettings.Give(options);
            Task.Run(LibraryLog.Listen).Watch();
        }
        Assets = new AssetStore(options);
        // Opening the window takes longest, so the parts that don't need it are created meanwhile.
        var (ui, bodies, random) = (Task.Run(() => new UiTree()), Task.Run(() => new World()), Task.Run(() => new Rng(PickSeed(options))));
        _making = [ui, bodies, random];
        IsUnseen = options is { Host: HostKind.Desktop, StartsUnseen: true };
        Host = options.Host == HostKind.Headless ? new HeadlessHost(options) : IsUnseen ? new ComingWindow(options) : new DesktopHost(options);
        (Ui, Bodies, Rng) = (ui.GetAwaiter().GetResult(), bodies.GetAwaiter().GetResult(), random.GetAwaiter().GetResult());
        Window = new Window(Host);
        UseEnglishNumbers();
        Web = new WebClient();
        Sounds = new Mixer(options);
        Particles = new ParticleSystem();
        Motions = new Motions(this);
        Waits = new Waits(this);
        Scenes = new SceneTree(this);
        Input = new InputState(this);
        Gui = new GuiPass(this);
        Renderer = Host is DesktopHost ? new Renderer() : null;
        _frame = new Frame(this);
    }

    public static Session Current => _current ?? throw new InvalidOperationException("App.Start has not been called, or its session has ended.");

    // For code that may outlive the session, and for other threads, since the session may end at any moment.
    public static Session? CurrentOrNull => _current;

    public event Action? Quitting;

    public AppOptions Options { get; }
    public Timekeeper Time { get; }
    public MainThread MainThread { get; } = new();
    public Host Host { get; private set; }
    public Window Window { get; }
    public Rng Rng { get; }
    public UserFolder Storage { get; }
    public PrefsFile Preferences { get; } = new();
    public AssetStore Assets { get; }
    public WebClient Web { get; }
    public Mixer Sounds { get; }
    public World Bodies { get; }
    public ParticleSystem Particles { get; }
    public SceneTree Scenes { get; }
    public Motions Motions { get; }
    public Waits Waits { get; }
    public InputState Input { get; }
    public UiTree Ui { get; }
    public GuiPass Gui { get; }
    public OwnWords Words { get; } = new();

    public Scenery Scenery { get; } = new();

    public Renderer? Renderer { get; private set; } // null when headless, and until the window is open

    // While the window opens, this is the expected value.
    public float PixelsPerUnit => (Window?.Frame ?? new Letterbox(Options.Width, Options.Height)).PixelsPerUnit;

    public int TargetFps { get; set; } = 60;
    public bool IsSuspended => _suspensions > 0;

    // Stays true for the rest of a frame in which the game was suspended, even if it has resumed since. So the next frame is a normal one.
    public bool IsFrozen => IsSuspended || _frame.BeganSuspended;

    public bool QuitAsked { get; set; }

    public Func<bool>? MayClose { get; set; }

    public bool IsUnseen { get; set; } // frames are not drawn and follow each other without a pause
    public bool IsOver { get; private set; } // after the frame in which Quitting was raised
    public bool HasQuit { get; private set; }
    public bool IsKilled { get; private set; } // the session ends like a killed process: nothing is written to disk any more

    public static Session Start(AppOptions options, Action boot)
    {
        if (_current != null)
            throw new InvalidOperationException("A session is running. Dispose of it before starting another.");
        try
        {
            var session = new Session(options, boot);
            if (session.IsUnseen)
                session.OpenWindow();
            return session;
        }
        catch (Exception error)
        {
            var failed = _current!;
            // Otherwise their errors would appear in the next session.
            Task.WhenAll(failed._making).ContinueWith(static making => making.Exception, TaskScheduler.Default).Wait();
            _current = null;
            failed.MainThread.Close();
            if (options.Host == HostKind.Desktop)
                Explain(error, failed.Host as DesktopHost, options);
            throw;
        }
    }

    public void Step(double seconds)
    {
        if (IsOver)
            return;
        try
        {
            _frame.Run(seconds);
        }
        finally
        {
            IsOver = HasQuit;
        }
    }

    public void TryStep(double seconds)
    {
        try
        {
            Step(seconds);
        }
        catch (Exception error)
        {
            Log.Error(error, "Frame");
        }
    }

    public void StepUnseen(Func<bool> isEnough)
    {
        var last = Stopwatch.GetTimestamp();
        while (IsUnseen && !IsOver && !isEnough())
        {
            // Leaves time for the threads that read files.
            Thread.Sleep(1);
            var now = Stopwatch.GetTimestamp();
            TryStep(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
        }
    }

    public void Boot()
    {
        var boot = _boot;
        _boot = null;
        try
        {
            boot?.Invoke();
        }
        catch (Exception error) when (Options.Host == HostKind.Desktop)
        {
            Log.Error(error, "Start");
            App.Fail($"{Options.Title} cannot start.\n{error.Message}");
        }
        Pilot.TakeOff();
    }

    public IDisposable Suspend()
    {
        _suspensions++;
        return new Suspension(this);
    }

    // The player has closed the window.
    public void Close()
    {
        // While suspended, another picture covers the game, so its question would be invisible.
        var mayClose = true;
        if (!IsSuspended && MayClose != null)
            Guard.Run(() => mayClose = MayClose());
        QuitAsked |= mayClose;
        if (!QuitAsked)
            Host.ComeForward();
    }

    public void TellQuitting()
    {
        if (HasQuit)
            return;
        HasQuit = true;
        Guard.Raise(Quitting);
        Preferences.Save();
    }

    public void Kill() => IsKilled = true;

    public void Dispose()
    {
        if (_current != this)
            return;
        if (QuitAsked && !IsKilled)
            TellQuitting();
        IsKilled |= !HasQuit;
        // Components are removed properly, so that none stays in a static reference.
        Scenes.Dispose();
        Particles.Dispose();
        Bodies.Dispose();
        Sounds.Dispose();
        Web.Dispose();
        Assets.Dispose();
        Gui.Dispose();
        Renderer?.Dispose();
        Storage.Dispose();
        Host.Dispose();
        MainThread.Close();
        Log.Reset();
        _current = null;
    }

    // Opening a window takes longer than starting the game, and some systems allow it only on the first thread. So the game starts on another thread
    // meanwhile.
    private void OpenWindow()
    {
        var isOpen = false;
        var start = new Thread(() =>
        {
            MainThread.Move();
            StepUnseen(() => Volatile.Read(ref isOpen));
        });
        start.Start();
        var before = (ComingWindow)Host;
        DesktopHost window;
        Renderer renderer;
        try
        {
            window = new DesktopHost(Options, before.Culture);
            renderer = new Renderer();
        }
        finally
        {
            Volatile.Write(ref isOpen, true);
            start.Join();
            MainThread.Move();
        }

        (Host, Renderer) = (window, renderer);
        before.HandOver(window);
    }

    // Dates and numbers in the game's data have the same format on every system.
    private static void UseEnglishNumbers()
    {
        var culture = CultureInfo.GetCultureInfo("en-US");
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = culture;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = culture;
    }

    // Shows the reason in a window, if one can be opened.
    private static void Explain(Exception error, Host? host, AppOptions options)
    {
        var message = error.Message;
        if (error is AlreadyRunningException second)
        {
            second.IsShown = Doorbell.Ring(second.Folder);
            if (second.IsShown)
                return;
            message = options.TextOf(StartProblem.AlreadyRunning);
        }
        Console.Error.WriteLine(message);
        try
        {
            using (host ??= new DesktopHost(options))
                host.Fail(message);
        }
        catch (InvalidOperationException)
        {
            // No window can be opened. The message is on the console.
        }
    }

    private static ulong PickSeed(AppOptions options)
    {
        if (options.Seed != 0)
            return options.Seed;
        if (options.Host == HostKind.Headless)
            return 1;
        var seed = (ulong)Random.Shared.NextInt64(1, long.MaxValue);
        Log.Info($"Seed {seed}");
        return seed;
    }

    private sealed class Suspension(Session session) : IDisposable
    {
        private bool _ended;

        public void Dispose()
        {
            if (_ended)
                return;
            _ended = true;
            session._suspensions--;
        }
    }
}
