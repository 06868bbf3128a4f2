using System.Numerics;
using System.Text;
using Diorama.Inputs;
using Raylib_cs;

namespace Diorama.Hosts;

internal sealed class DesktopInput(List<HostEvent> events)
{
    private readonly QuickClicks? _quickClicks = OperatingSystem.IsMacOS() ? new() : null;
    private readonly List<(KeyboardKey Code, Key Key)> _held = [];
    private readonly Stack<Rune> _typed = [];
    private Vector2 _pointer = new(float.NaN);
    private bool _isPressed;

    public void Read(Letterbox view)
    {
        ReadMouse(view);
        var start = events.Count;
        ReadKeys();
        ReadText(start);
    }

    // raylib doesn't tell the order of keys and characters. Starting from the end, each character is put behind the next key of a letter.
    private void ReadText(int start)
    {
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
            if (Rune.IsValid(character))
                _typed.Push(new Rune(character));
        var place = events.Count;
        while (_typed.TryPop(out var character))
        {
            while (place > start && !IsLetter(events[place - 1]))
                place--;
            events.Insert(place, new HostEvent(HostEventKind.Typed, Character: character));
            place = Math.Max(start, place - 1);
        }
    }

    private static bool IsLetter(HostEvent happened) =>
        happened is { Kind: not HostEventKind.KeyUp, Key: Key.Space or (>= Key.A and <= Key.D9) or >= Key.Minus };

    private void ReadMouse(Letterbox view)
    {
        foreach (var (isPressed, place) in LeftButton.Changes)
            Press(isPressed, view.ToView(place));
        // raylib may not know these changes yet, so its state only counts without them.
        if (LeftButton.Changes.Count == 0)
            ReadPointer(view);
        LeftButton.Changes.Clear();
        var wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            events.Add(new HostEvent(HostEventKind.WheelTurned, new Vector2(0, wheel)));
    }

    private void ReadPointer(Letterbox view)
    {
        var pixelsPerPoint = view.WindowWidth / (float)Math.Max(1, Raylib.GetScreenWidth());
        var pointer = view.ToView(Raylib.GetMousePosition() * pixelsPerPoint);
        if (_quickClicks?.Take() == true)
            Press(true, pointer);
        Press(Raylib.IsMouseButtonDown(MouseButton.Left), pointer);
        MoveTo(pointer);
    }

    private void Press(bool isPressed, Vector2 place)
    {
        if (isPressed == _isPressed)
            return;
        _isPressed = isPressed;
        MoveTo(place);
        events.Add(isPressed ? new HostEvent(HostEventKind.PointerDown, place) : new HostEvent(HostEventKind.PointerUp));
    }

    private void MoveTo(Vector2 place)
    {
        if (place == _pointer)
            return;
        _pointer = place;
        events.Add(new HostEvent(HostEventKind.PointerMoved, place));
    }

    private void ReadKeys()
    {
        for (var i = _held.Count - 1; i >= 0; i--)
        {
            var (code, key) = _held[i];
            if (Raylib.IsKeyPressedRepeat(code))
                events.Add(new HostEvent(HostEventKind.KeyRepeated, Key: key));
            if (Raylib.IsKeyDown(code))
                continue;
            _held.RemoveAt(i);
            events.Add(new HostEvent(HostEventKind.KeyUp, Key: key));
        }
        // The queue also contains keys that are already released. Their release is found at the next poll.
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            var key = KeyCodes.Find((KeyboardKey)code);
            if (key == Key.None)
                continue;
            // A slow frame may contain several presses of a key. They count as repeated, so that text fields hear them, but no button is pressed twice.
            var isHeld = _held.Exists(held => held.Code == (KeyboardKey)code);
            if (!isHeld)
                _held.Add(((KeyboardKey)code, key));
            events.Add(new HostEvent(isHeld ? HostEventKind.KeyRepeated : HostEventKind.KeyDown, Key: key));
        }
    }
}
