using System.Numerics;
using Diorama.Hosts;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Storage;
using Diorama.Ui;

namespace Diorama.Tools;

/// <summary>Controls the game for tests and tools, through the real input. Works with a window and headless.</summary>
public static class Pilot
{
    private static Action? _guest;

    private static Host Host => Session.Current.Host;

    /// <summary>For tools that run the whole program in their process: runs once, in the first frame of the next session.</summary>
    public static void Board(Action guest) => _guest += guest;

    /// <summary>Taps the centre of a node, or whatever covers it.</summary>
    /// <returns>Completes with the frame of the release.</returns>
    public static Task Tap(UiNode node) => Tap(node.ToScreen(node.Rect.Center));

    public static Task Tap(Vector2 screen)
    {
        Press(screen);
        Release();
        var input = Session.Current.Input;
        return Session.Current.Waits.Until(0, TimeKind.Always, () => input.IsUpToDate, default);
    }

    /// <param name="finger">0 is the mouse; other numbers are further fingers.</param>
    public static void Press(Vector2 screen, int finger = 0)
    {
        MoveTo(screen, finger);
        Host.Events.Add(new HostEvent(HostEventKind.PointerDown, screen, Finger: finger));
    }

    public static void MoveTo(Vector2 screen, int finger = 0) => Host.Events.Add(new HostEvent(HostEventKind.PointerMoved, screen, Finger: finger));

    /// <summary>Releases the pointer at its last position.</summary>
    public static void Release(int finger = 0) => Host.Events.Add(new HostEvent(HostEventKind.PointerUp, Finger: finger));

    /// <summary>Turns the wheel; positive is away from the player.</summary>
    public static void Roll(float notches) => Host.Events.Add(new HostEvent(HostEventKind.WheelTurned, new Vector2(0, notches)));

    public static void Type(string text)
    {
        foreach (var character in text.EnumerateRunes())
            Host.Events.Add(new HostEvent(HostEventKind.Typed, Character: character));
    }

    /// <param name="held">A modifier key that is held meanwhile: Shift, Control or Alt.</param>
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

    public static void Close() => Host.Events.Add(new HostEvent(HostEventKind.CloseAsked));

    public static void Resize(int width, int height) => Host.Resize(width, height);

    /// <summary>Simulates a kill right before a file is replaced: nothing reaches the disk from then on. Then end the session and start the next one.</summary>
    /// <param name="replacement">1: the next file.</param>
    public static void KillBefore(int replacement) => Doom.Set(replacement);

    /// <summary>Whether <see cref="KillBefore"/> has taken effect.</summary>
    public static bool IsKilled => Session.Current.IsKilled;

    /// <summary>Null if a tap on the node's centre reaches it; otherwise the reason, like a window in front of it.</summary>
    public static string? WhyNotTappable(UiNode node) => Session.Current.Ui.WhyNotTappable(node);

    /// <summary>The visible tree as text. Equal states give equal texts.</summary>
    public static string Dump(Node? from = null) => Session.Current.Ui.Dump(from);

    /// <summary>All visible texts.</summary>
    public static IReadOnlyList<string> Texts() => Session.Current.Ui.Texts();

    /// <summary>Saves the current view as a picture. Returns false when headless.</summary>
    /// <param name="hasSides">Includes what a wider window shows beside the view.</param>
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
