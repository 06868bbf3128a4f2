using System.Numerics;
using System.Text;
using Diorama.Hosts;

namespace Diorama.Inputs;

internal sealed class InputState(Session session)
{
    private readonly List<HostEvent> _waiting = [];
    private readonly List<(KeyEvent Key, int Typed)> _keys = []; // and the length of the text typed before it
    private readonly List<Touch> _touches = [];
    private readonly bool[] _held = new bool[Enum.GetValues<Key>().Length];
    private readonly bool[] _wentDown = new bool[Enum.GetValues<Key>().Length];
    private readonly bool[] _isPressed = new bool[Enum.GetValues<Key>().Length];
    private readonly StringBuilder _text = new();
    private bool _isLost;
    private bool _wasSuspended;

    public event Action<KeyEvent>? KeyChanged;

    public IReadOnlyList<Touch> Touches => _touches;
    public Vector2 Pointer { get; private set; }
    public float Wheel { get; private set; }
    public string Typed { get; private set; } = "";
    public bool IsAnyHeld => _isPressed.AsSpan().Contains(true) || _touches.Exists(static touch => touch.IsDown);
    public bool AnyWentDown { get; private set; }
    public SolidRouter Solids { get; } = new(session);

    // When the press or release of this frame arrived, by Clock.SeenNow. Quick taps in slow frames wait long before they are handled.
    public double ArrivedAt { get; private set; }

    public bool IsUpToDate => _waiting.Count == 0;

    public bool IsHeld(Key key) => _held[(int)key];

    public bool WentDown(Key key) => _wentDown[(int)key];

    public bool IsPressed(Key key) => _isPressed[(int)key]; // even if the UI has handled it

    public void Add(HostEvent happened) => _waiting.Add(happened with { Time = Clock.SeenNow });

    public void LoseTouch() => _isLost = true; // cancels all touches in the next frame

    public void Update()
    {
        BeginFrame();
        TakeEvents();
        session.Ui.RouteInput();
        Solids.Route();
        var isTextTaken = Typed.Length == 0 || session.Gui.TakeText(Typed);
        // If a key opens a window, its letter must not go into a field of that window.
        var field = isTextTaken ? null : session.Ui.Field;
        var given = 0;
        foreach (var (key, typed) in _keys)
        {
            GiveText(typed);
            Tell(key);
        }
        _keys.Clear();
        GiveText(Typed.Length);

        void GiveText(int end)
        {
            if (end > given && field is { HasFocus: true })
                field.TakeText(Typed[given..end]);
            given = end;
        }
    }

    private void BeginFrame()
    {
        Wheel = 0;
        AnyWentDown = false;
        Array.Clear(_wentDown);
        _touches.RemoveAll(static touch => !touch.IsDown);
        var phase = _isLost || (session.IsSuspended && !_wasSuspended) ? TouchPhase.Cancelled : TouchPhase.Still;
        for (var i = 0; i < _touches.Count; i++)
            _touches[i] = _touches[i] with { Phase = phase, Delta = Vector2.Zero };
        _isLost = false;
        _wasSuspended = session.IsSuspended;
    }

    // Handles one press or release per finger and frame. Later events wait for the next frame, so that the game sees even the shortest tap.
    private void TakeEvents()
    {
        var taken = 0;
        while (taken < _waiting.Count && !MustWait(taken))
            Take(_waiting[taken++]);
        _waiting.RemoveRange(0, taken);
        Typed = _text.Length == 0 ? "" : _text.ToString();
        _text.Clear();
        for (var i = 0; i < _touches.Count; i++)
        {
            var touch = _touches[i];
            var isOverUi = !session.Window.Frame.Holds(touch.Position) || session.Ui.At(touch.Position) != null;
            // A double click on a button belongs to the UI, even if its first half has closed the window.
            var beganOverUi = touch.Phase == TouchPhase.Began ? isOverUi || session.Ui.IsSecondTap(touch.Position) : touch.BeganOverUi;
            _touches[i] = touch with { OverUi = isOverUi, BeganOverUi = beganOverUi };
        }
    }

    // After a press or release, only events of other fingers are handled.
    private bool MustWait(int index)
    {
        var isOther = _waiting[index].Kind is HostEventKind.PointerMoved or HostEventKind.PointerDown or HostEventKind.PointerUp;
        for (var i = 0; i < index; i++)
            if (_waiting[i].Kind is HostEventKind.PointerDown or HostEventKind.PointerUp && (!isOther || _waiting[i].Finger == _waiting[index].Finger))
                return true;
        return false;
    }

    private void Take(HostEvent happened)
    {
        ArrivedAt = happened.Time;
        switch (happened.Kind)
        {
            case HostEventKind.PointerMoved:
                if (happened.Finger == 0)
                    Pointer = happened.Place;
                MoveTouch(happened, TouchPhase.Moved);
                break;
            case HostEventKind.PointerDown:
                AnyWentDown = true;
                // Beside the view, only what covers the whole window can be touched.
                if (Find(happened.Finger) < 0 && (session.Window.Frame.Holds(happened.Place) || session.Ui.At(happened.Place) != null))
                    _touches.Add(new Touch(happened.Finger, TouchPhase.Began, happened.Place, Vector2.Zero, false, false) { Pressure = happened.Pressure });
                break;
            case HostEventKind.PointerUp:
                MoveTouch(happened, TouchPhase.Ended);
                break;
            case HostEventKind.WheelTurned:
                Wheel += happened.Place.Y;
                break;
            case HostEventKind.Typed:
                _text.Append(happened.Character);
                break;
            default:
                _keys.Add((new KeyEvent(happened.Key, happened.Kind != HostEventKind.KeyUp, happened.Kind == HostEventKind.KeyRepeated), _text.Length));
                break;
        }
    }

    private void MoveTouch(in HostEvent happened, TouchPhase phase)
    {
        var index = Find(happened.Finger);
        if (index < 0 || _touches[index].Phase == TouchPhase.Cancelled)
            return;
        var touch = _touches[index] with { Phase = phase };
        if (phase == TouchPhase.Moved)
            touch = touch with { Position = happened.Place, Delta = touch.Delta + happened.Place - touch.Position, Pressure = happened.Pressure };
        _touches[index] = touch;
    }

    private int Find(int finger)
    {
        for (var i = 0; i < _touches.Count; i++)
            if (_touches[i].Id == finger)
                return i;
        return -1;
    }

    private void Tell(KeyEvent key)
    {
        _isPressed[(int)key.Key] = key.Down;
        AnyWentDown |= key is { Down: true, Repeat: false };
        var wasHeld = IsHeld(key.Key);
        var isTaken = session.Gui.TakeKey(key) || session.Ui.TakeKey(key);
        // The release of a key goes to the same listeners as its press.
        if (key.Down ? isTaken : !wasHeld)
            return;
        _held[(int)key.Key] = key.Down;
        _wentDown[(int)key.Key] |= key is { Down: true, Repeat: false };
        Guard.Raise(KeyChanged, key);
    }
}
