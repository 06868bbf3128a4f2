using System.Runtime;

namespace Diorama;

/// <summary>Starts the game, runs its frames and ends it.</summary>
public static class App
{
    public static event Action<bool>? FocusChanged { add => Session.Current.Window.FocusChanged += value; remove => Session.Current.Window.FocusChanged -= value; }
    public static event Action<bool>? MinimizedChanged { add => Session.Current.Window.MinimizedChanged += value; remove => Session.Current.Window.MinimizedChanged -= value; }

    /// <summary>Raised exactly once, however the program ends, unless the process is killed.</summary>
    public static event Action? Quitting { add => Session.Current.Quitting += value; remove => Session.Current.Quitting -= value; }

    /// <summary>Called when the player closes the window. True ends the program at once; with false, the game shows its own question.</summary>
    public static Func<bool>? MayClose { get => Session.Current.MayClose; set => Session.Current.MayClose = value; }

    /// <summary>Most of the engine only works while this is true; <see cref="Log"/> always does.</summary>
    public static bool IsRunning => Session.CurrentOrNull != null;

    public static bool IsMainThread => Session.CurrentOrNull?.MainThread.IsCurrent ?? true;
    public static int TargetFps { get => Session.Current.TargetFps; set => Session.Current.TargetFps = Math.Clamp(value, 10, 1000); }
    public static bool IsFocused => Session.Current.Window.IsFocused;
    public static bool IsMinimized => Session.Current.Window.IsMinimized;
    public static bool IsSuspended => Session.Current.IsSuspended;

    /// <summary>Shows errors to the player, then throws them. Disposing of the result without <see cref="Quit"/> simulates a killed process.</summary>
    public static IDisposable Start(AppOptions options, Action boot) => Session.Start(options, boot);

    public static void Run()
    {
        var session = Session.Current;
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency; // avoids long collections, which would delay a frame
        while (!session.IsOver)
        {
            if (session.IsUnseen)
                session.StepUnseen(() => false);
            else
                session.TryStep(session.Host.AwaitFrame(session.TargetFps));
        }
    }

    // In headless sessions, time only moves with these three methods.
    public static void Step(double seconds = 1 / 60.0) => Session.Current.Step(seconds);

    public static void Advance(double seconds, double frame = 1 / 60.0)
    {
        for (var passed = 0.0; passed < seconds - Timekeeper.Slack; passed += frame)
            Step(frame);
    }

    public static bool AdvanceUntil(Func<bool> done, double limit = 30, double frame = 1 / 60.0)
    {
        for (var passed = 0.0; !done(); passed += frame)
        {
            if (passed >= limit - Timekeeper.Slack)
                return false;
            Step(frame);
        }
        return true;
    }

    public static void Appear() => Session.Current.IsUnseen = false;

    public static void Quit() => Session.Current.QuitAsked = true;

    /// <summary>Runs an action on the main thread, in a later frame. May be called from any thread.</summary>
    public static void Post(Action action) => Session.CurrentOrNull?.MainThread.Post(static call => ((Action)call!)(), action);

    /// <summary>For fatal errors: shows the message and a button to quit. Headless: throws.</summary>
    public static void Fail(string message)
    {
        Log.Error(message);
        Session.Current.Host.Fail(message);
        Quit();
    }

    /// <summary>Pauses everything below <see cref="Ui.UiLayer.System"/> until the last suspension is disposed of.</summary>
    public static IDisposable Suspend() => Session.Current.Suspend();
}
