using System.Numerics;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>
/// Tells of the pointer and of keys, for what is no part of the interface. Places are pixels of the view, from its lower left corner.
/// Whoever plays on the board asks <see cref="Utils.IsClickOnUI"/> whether a touch is meant for it.
/// </summary>
public sealed class InputManager : Component
{
    private static readonly PerSession<InputManager?> Manager = new(() => null);

    private readonly List<Key> _held = [];
    private Vector2 _start;

    public delegate void OnTouchHandle(float x, float y);

    private event OnTouchHandle? TouchBegan, TouchMoved, TouchHeld, TouchEnded, Clicked;
    private event Action<float>? Scaled;
    private event Action<Key>? KeyWentDown, KeyWentUp;
    private event Action<IReadOnlyList<Key>>? KeysHeld;

    /// <summary>In pixels. What moves so far from its start is no click.</summary>
    public static int MoveStep { get; set; } = 50;

    public static InputManager Instance => Manager.Value.OrNull() ?? (Manager.Value = new Node(nameof(InputManager), Stage.Lasting).Add(new InputManager()));

    public static void AddTouchBeginListener(OnTouchHandle listener) => Instance.TouchBegan += listener;
    public static void RemoveTouchBeginListener(OnTouchHandle listener) => Instance.TouchBegan -= listener;

    public static void AddTouchMoveListener(OnTouchHandle listener) => Instance.TouchMoved += listener;
    public static void RemoveTouchMoveListener(OnTouchHandle listener) => Instance.TouchMoved -= listener;

    /// <summary>Comes in every frame in which the pointer is down and doesn't move.</summary>
    public static void AddTouchHoldListener(OnTouchHandle listener) => Instance.TouchHeld += listener;
    public static void RemoveTouchHoldListener(OnTouchHandle listener) => Instance.TouchHeld -= listener;

    public static void AddTouchEndListener(OnTouchHandle listener) => Instance.TouchEnded += listener;
    public static void RemoveTouchEndListener(OnTouchHandle listener) => Instance.TouchEnded -= listener;

    /// <summary>Comes before the end of the touch.</summary>
    public static void AddClickListener(OnTouchHandle listener) => Instance.Clicked += listener;
    public static void RemoveClickListener(OnTouchHandle listener) => Instance.Clicked -= listener;

    /// <summary>The wheel has turned: away from the player above 0.</summary>
    public static void AddScaleListener(Action<float> listener) => Instance.Scaled += listener;
    public static void RemoveScaleListener(Action<float> listener) => Instance.Scaled -= listener;

    public static void AddKeyDownListener(Action<Key> listener) => Instance.KeyWentDown += listener;
    public static void RemoveKeyDownListener(Action<Key> listener) => Instance.KeyWentDown -= listener;

    public static void AddKeyUpListener(Action<Key> listener) => Instance.KeyWentUp += listener;
    public static void RemoveKeyUpListener(Action<Key> listener) => Instance.KeyWentUp -= listener;

    /// <summary>Comes with every key event while a key is down, repeated ones included.</summary>
    public static void AddKeyHoldListener(Action<IReadOnlyList<Key>> listener) => Instance.KeysHeld += listener;
    public static void RemoveKeyHoldListener(Action<IReadOnlyList<Key>> listener) => Instance.KeysHeld -= listener;

    /// <summary>Forgets all listeners.</summary>
    public void Shutdown()
    {
        TouchBegan = TouchMoved = TouchHeld = TouchEnded = Clicked = null;
        Scaled = null;
        KeyWentDown = KeyWentUp = null;
        KeysHeld = null;
    }

    protected override void OnAdded() => Input.KeyChanged += TakeKey;

    protected override void OnRemoved() => Input.KeyChanged -= TakeKey;

    protected override void OnFrame(float delta)
    {
        if (Input.Touches is [var touch, ..])
            Tell(touch);
        if (Input.Wheel is var turned and not 0)
            Guard.Raise(Scaled, turned);
    }

    private void Tell(Touch touch)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                _start = touch.Position;
                Call(TouchBegan, touch.Position);
                break;
            case TouchPhase.Moved:
                Call(TouchMoved, touch.Position);
                break;
            case TouchPhase.Still:
                Call(TouchHeld, touch.Position);
                break;
            case TouchPhase.Ended:
                if (Vector2.Distance(touch.Position, _start) < MoveStep)
                    Call(Clicked, touch.Position);
                Call(TouchEnded, touch.Position);
                break;
        }
    }

    private static void Call(OnTouchHandle? listeners, Vector2 place)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(place.X, place.Y);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }

    private void TakeKey(KeyEvent key)
    {
        if (!key.Down)
        {
            Guard.Raise(KeyWentUp, key.Key);
            _held.Remove(key.Key);
        }
        else if (!_held.Contains(key.Key))
        {
            _held.Add(key.Key);
            Guard.Raise(KeyWentDown, key.Key);
        }
        if (_held.Count > 0)
            Guard.Raise(KeysHeld, _held);
    }
}
