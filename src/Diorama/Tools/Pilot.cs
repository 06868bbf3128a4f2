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

    // For tools that run the whole program in their process: called once, in the first frame of the next session.
    public static void Board(Action guest) => _guest += guest;

    // Taps the centre of a node, or whatever covers it. Completes with the frame of the release.
    public static Task Tap(UiNode node) => Tap(node.ToScreen(node.Rect.Center));

    public static Task Tap(Vector2 screen)
    {
        Press(screen);
        Release();
        var input = Session.Current.Input;
        return Session.Current.Waits.Until(0, TimeKind.Always, () => input.IsUpToDate, default);
    }

    public static void Press(Vector2 screen, int finger = 0) // 0 is the mouse
    {
        MoveTo(screen, finger);
        Host.Events.Add(new HostEvent(HostEventKind.PointerDown, screen, Finger: finger));
    }

    public static void MoveTo(Vector2 screen, int finger = 0) => Host.Events.Add(new HostEvent(HostEventKind.PointerMoved, screen, Finger: finger));

    public static void Release(int finger = 0) => Host.Events.Add(new HostEvent(HostEventKind.PointerUp, Finger: finger));

    public static void Roll(float notches) => Host.Events.Add(new HostEvent(HostEventKind.WheelTurned, new Vector2(0, notches))); // positive: away

    public static void Type(string text)
    {
        foreach (var character in text.EnumerateRunes())
            Host.Events.Add(new HostEvent(HostEventKind.Typed, Character: character));
    }

    public static void Hit(Key key, Key held = Key.None) // held is Shift, Control or Alt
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

    /// <summary>Simulates a kill before the next file is replaced, or a later one. Then end the session and start another.</summary>
    public static void KillBefore(int replacement) => Doom.Set(replacement);

    public static bool IsKilled => Session.Current.IsKilled;

    // Null if a tap on the node's centre reaches it; otherwise the reason, like a window in front of it.
    public static string? WhyNotTappable(UiNode node) => Session.Current.Ui.WhyNotTappable(node);

    public static string Dump(Node? from = null) => Session.Current.Ui.Dump(from); // the visible tree; equal states give equal texts

    public static IReadOnlyList<string> Texts() => Session.Current.Ui.Texts();

    // False when headless. The sides are what a wider window shows beside the view.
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
