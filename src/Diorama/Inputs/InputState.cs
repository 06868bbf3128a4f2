using System.Numerics;
using System.Text;
using Diorama.Hosts;

namespace Diorama.Inputs;

/// <summary>Touches and keys as they stand in this frame.</summary>
internal sealed class InputState(Session session)
{
    private const int MouseTouch = 0;

    private readonly List<HostEvent> _waiting = [];
    private readonly List<KeyEvent> _keys = [];
    private readonly List<Touch> _touches = [];
    private readonly bool[] _held = new bool[Enum.GetValues<Key>().Length];
    private readonly bool[] _wentDown = new bool[Enum.GetValues<Key>().Length];
    private readonly StringBuilder _text = new();
    private bool _isLost;
    private bool _wasSuspended;

    public event Action<KeyEvent>? KeyChanged;

    public IReadOnlyList<Touch> Touches => _touches;
    public Vector2 Pointer { get; private set; }
    public float Wheel { get; private set; }

    /// <summary>Whether everything that has happened was taken up by a frame.</summary>
    public bool IsUpToDate => _waiting.Count == 0;

    public bool IsHeld(Key key) => _held[(int)key];

    public bool WentDown(Key key) => _wentDown[(int)key];

    public void Add(HostEvent happened) => _waiting.Add(happened);

    /// <summary>The touch that is under way is cancelled in the next frame: the window has lost the focus.</summary>
    public void LoseTouch() => _isLost = true;

    /// <summary>Fixes touches and keys for this frame, then sends them on their way.</summary>
    public void Update()
    {
        BeginFrame();
        TakeEvents();
        session.Ui.RouteInput();
        foreach (var key in _keys)
            Tell(key);
        _keys.Clear();
        if (_text.Length == 0)
            return;
        session.Ui.TakeText(_text.ToString());
        _text.Clear();
    }

    private void BeginFrame()
    {
        Wheel = 0;
        Array.Clear(_wentDown);
        if (_touches is [{ Phase: TouchPhase.Ended or TouchPhase.Cancelled }])
            _touches.Clear();
        else if (_touches is [var touch])
            _touches[0] = touch with { Phase = _isLost || (session.IsSuspended && !_wasSuspended) ? TouchPhase.Cancelled : TouchPhase.Still, Delta = Vector2.Zero };
        _isLost = false;
        _wasSuspended = session.IsSuspended;
    }

    /// <summary>One press or release a frame: what comes after it waits for the next one, so that even the shortest tap is seen as a whole.</summary>
    private void TakeEvents()
    {
        var taken = 0;
        while (taken < _waiting.Count)
        {
            var happened = _waiting[taken++];
            Take(happened);
            if (happened.Kind is HostEventKind.PointerDown or HostEventKind.PointerUp)
                break;
        }
        _waiting.RemoveRange(0, taken);
        if (_touches is [var touch])
        {
            var isOverUi = !session.Window.Frame.Holds(touch.Position) || session.Ui.At(touch.Position) != null;
            _touches[0] = touch with { OverUi = isOverUi, BeganOverUi = touch.Phase == TouchPhase.Began ? isOverUi : touch.BeganOverUi };
        }
    }

    private void Take(HostEvent happened)
    {
        switch (happened.Kind)
        {
            case HostEventKind.PointerMoved:
                Pointer = happened.Place;
                MoveTouch(TouchPhase.Moved);
                break;
            case HostEventKind.PointerDown:
                if (_touches.Count == 0 && session.Window.Frame.Holds(Pointer))
                    _touches.Add(new Touch(MouseTouch, TouchPhase.Began, Pointer, Vector2.Zero, false, false));
                break;
            case HostEventKind.PointerUp:
                MoveTouch(TouchPhase.Ended);
                break;
            case HostEventKind.WheelTurned:
                Wheel += happened.Place.Y;
                break;
            case HostEventKind.Typed:
                _text.Append(happened.Character);
                break;
            default:
                _keys.Add(new KeyEvent(happened.Key, happened.Kind != HostEventKind.KeyUp, happened.Kind == HostEventKind.KeyRepeated));
                break;
        }
    }

    private void MoveTouch(TouchPhase phase)
    {
        if (_touches is [{ Phase: not TouchPhase.Cancelled } touch])
            _touches[0] = touch with { Phase = phase, Position = Pointer, Delta = touch.Delta + Pointer - touch.Position };
    }

    private void Tell(KeyEvent key)
    {
        var wasHeld = IsHeld(key.Key);
        var isTaken = session.Ui.TakeKey(key);
        // Whoever has heard of a key going down also hears of its coming up.
        if (key.Down ? isTaken : !wasHeld)
            return;
        _held[(int)key.Key] = key.Down;
        _wentDown[(int)key.Key] |= key is { Down: true, Repeat: false };
        Guard.Raise(KeyChanged, key);
    }
}
