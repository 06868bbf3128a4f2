using System.Numerics;
using System.Text;
using Diorama.Inputs;
using Raylib_cs;

namespace Diorama.Hosts;

internal sealed class DesktopInput(List<HostEvent> events)
{
    private readonly QuickClicks _quickClicks = new();
    private readonly List<(KeyboardKey Code, Key Key)> _held = [];
    private Vector2 _pointer = new(float.NaN);
    private bool _isPressed;
    private bool _wasOtherPressed;

    public void Read(Letterbox view)
    {
        ReadMouse(view);
        ReadKeys();
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
            if (Rune.IsValid(character))
                events.Add(new HostEvent(HostEventKind.Typed, Character: new Rune(character)));
    }

    private void ReadMouse(Letterbox view)
    {
        var pixelsPerPoint = view.WindowWidth / (float)Math.Max(1, Raylib.GetScreenWidth());
        var pointer = view.ToView(Raylib.GetMousePosition() * pixelsPerPoint);
        if (pointer != _pointer)
        {
            _pointer = pointer;
            events.Add(new HostEvent(HostEventKind.PointerMoved, pointer));
        }
        var isPressed = Raylib.IsMouseButtonDown(MouseButton.Left);
        // A quick click may come from any button. Other buttons are rarely that quick, so the left one is assumed.
        var isOtherPressed = Raylib.IsMouseButtonDown(MouseButton.Right) || Raylib.IsMouseButtonDown(MouseButton.Middle);
        var wasPressed = (_quickClicks.Take() && !isOtherPressed && !_wasOtherPressed) || isPressed;
        _wasOtherPressed = isOtherPressed;
        if (wasPressed && !_isPressed)
            events.Add(new HostEvent(HostEventKind.PointerDown, pointer));
        if (!isPressed && (wasPressed || _isPressed))
            events.Add(new HostEvent(HostEventKind.PointerUp));
        _isPressed = isPressed;
        var wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            events.Add(new HostEvent(HostEventKind.WheelTurned, new Vector2(0, wheel)));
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
            if (key == Key.None || _held.Exists(held => held.Code == (KeyboardKey)code))
                continue;
            _held.Add(((KeyboardKey)code, key));
            events.Add(new HostEvent(HostEventKind.KeyDown, Key: key));
        }
    }
}
