using System.Numerics;
using Diorama.Hosts;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Storage;
using Diorama.Ui;

namespace Diorama.Tools;

/// <summary>Plays the game for a test or a tool: through the real input, in both hosts.</summary>
public static class Pilot
{
    private static Action? _guest;

    private static Host Host => Session.Current.Host;

    /// <summary>For a tool that runs the real program inside its own: runs once, in the first frame of the next session.</summary>
    public static void Board(Action guest) => _guest += guest;

    /// <summary>Taps the middle of a node. What covers it is hit instead.</summary>
    /// <returns>Ends with the frame of the release.</returns>
    public static Task Tap(UiNode node) => Tap(node.ToScreen(node.Rect.Center));

    public static Task Tap(Vector2 screen)
    {
        Press(screen);
        Release();
        var input = Session.Current.Input;
        return Session.Current.Waits.Until(0, TimeKind.Always, () => input.IsUpToDate, default);
    }

    /// <param name="finger">0 is the mouse; every other number is one more finger.</param>
    public static void Press(Vector2 screen, int finger = 0)
    {
        MoveTo(screen, finger);
        Host.Events.Add(new HostEvent(HostEventKind.PointerDown, screen, Finger: finger));
    }

    public static void MoveTo(Vector2 screen, int finger = 0) => Host.Events.Add(new HostEvent(HostEventKind.PointerMoved, screen, Finger: finger));

    /// <summary>Where the pointer was put last.</summary>
    public static void Release(int finger = 0) => Host.Events.Add(new HostEvent(HostEventKind.PointerUp, Finger: finger));

    /// <summary>Turns the wheel, away from the player above 0.</summary>
    public static void Roll(float notches) => Host.Events.Add(new HostEvent(HostEventKind.WheelTurned, new Vector2(0, notches)));

    public static void Type(string text)
    {
        foreach (var character in text.EnumerateRunes())
            Host.Events.Add(new HostEvent(HostEventKind.Typed, Character: character));
    }

    /// <param name="held">Is down meanwhile: Shift, Control or Alt.</param>
    public static void Hit(Key key, Key held = Key.None)
    {
        if (held != Key.None)
            Host.Events.Add(new HostEvent(HostEventKind.KeyDown, Key: held));
        Host.Events.Add(new HostEvent(HostEventKind.KeyDown, Key: key));
        Host.Events.Add(new HostEvent(HostEventKind.KeyUp, Key: key));
        if (held != Key.None)
            Host.Events.Add(new HostEvent(HostEventKind.KeyUp, Key: held));
    }

    public static void Focus(bool on) => Host.Events.Add(new HostEvent(on ? HostEventKind.FocusGained : HostEventKind.FocusLost));

    /// <summary>As the window's cross does.</summary>
    public static void Close() => Host.Events.Add(new HostEvent(HostEventKind.CloseAsked));

    public static void Resize(int width, int height) => Host.Resize(width, height);

    /// <summary>The program dies right before a file of the player is replaced: nothing reaches the disk from then on. End the session and start the next one.</summary>
    /// <param name="replacement">1: the next one.</param>
    public static void KillBefore(int replacement) => Doom.Set(replacement);

    /// <summary>See <see cref="KillBefore"/>.</summary>
    public static bool IsKilled => Session.Current.IsKilled;

    /// <summary>Null when a tap on the node's middle reaches it, else what hides or covers it.</summary>
    public static string? WhyNotTappable(UiNode node) => Session.Current.Ui.WhyNotTappable(node);

    /// <summary>The visible tree as text, the same for the same state.</summary>
    public static string Dump(Node? from = null) => Session.Current.Ui.Dump(from);

    /// <summary>All texts on the screen.</summary>
    public static IReadOnlyList<string> Texts() => Session.Current.Ui.Texts();

    /// <summary>Draws the view as it stands into a picture. False when headless.</summary>
    /// <param name="hasSides">With what a wider window shows beside the view.</param>
    public static bool Shot(string pngFile, bool hasSides = false)
    {
        if (Session.Current.Renderer is not { } renderer)
            return false;
        renderer.Draw();
        return renderer.Save(pngFile, hasSides);
    }

    internal static void TakeOff()
    {
        Guard.Raise(_guest);
        _guest = null;
    }
}
