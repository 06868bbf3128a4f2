/*
 * Turns the polled touches, the wheel and key events into calls to listeners, which register
 * through static methods on one lasting component. Each frame CheckTouch passes the first touch to
 * FollowFirst, which reports begin, move, hold, end and click, then lets GetTouchInput report two
 * or more fingers, and last reports the wheel. Keys arrive separately through TakeKey, which is
 * subscribed from OnAdded until OnRemoved. The followed touch, its starting point and the last
 * list of fingers carry over between frames, so a second CheckTouch in the same frame would repeat
 * events.
 */
using System.Numerics;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Reports touches and keys, in pixels from the view's lower left corner. On the board, check <see cref="Utils.IsClickOnUI"/>.</summary>
public sealed class InputManager : Component
{
    /// <summary>
    /// The touch id of the mouse; any other id counts as a finger.
    /// </summary>
    private const int Mouse = 0;
    private const int None = -1;
    private const float PixelsPerScale = 50;

    private static readonly PerSession<InputManager?> Manager = new(() => null);

    private readonly List<Key> _held = [];
    private List<MulTouchData> _fingers = [];
    private Vector2 _start;
    private int _first = None;

    public delegate void OnTouchHandle(float x, float y);

    /// <summary>
    /// All listeners get the same list, and the next frame measures the spread against it, so don't
    /// change it. The next report uses a new list, so a kept one stays as it was.
    /// </summary>
    public delegate void OnMulTouchHandle(int count, List<MulTouchData> touches);

    public delegate void OnMulTouchEndHandle();

    public delegate void OnScaleHandle(float scale); // notches of the wheel, or how far two fingers have moved apart, in steps of 50 pixels

    public delegate void OnKeyHandle(Key key);

    /// <summary>
    /// The list is the manager's own and changes with the next key; copy it to keep it, and don't
    /// alter it.
    /// </summary>
    public delegate void OnKeyHoldHandle(List<Key> keys);

    public delegate void OnTouchDebugHandle(string text);

    private event OnTouchHandle? TouchBegan, TouchMoved, TouchHeld, TouchEnded, Clicked;
    private event OnMulTouchHandle? FingersBegan, FingersMoved, FingersHeld;
    private event OnMulTouchEndHandle? FingersEnded;
    private event OnScaleHandle? Scaled;
    private event OnKeyHandle? KeyWentDown, KeyWentUp;
    private event OnKeyHoldHandle? KeysHeld;
    private event OnTouchDebugHandle? Debugged;

    public static int MoveStep { get; set; } = 50; // pixels; a press that moves further isn't a click

    /// <summary>
    /// Created at first use, so even removing a listener can make the manager.
    /// </summary>
    public static InputManager Instance => Manager.Value.OrNull() ?? (Manager.Value = new Node(nameof(InputManager), Stage.Lasting).Add(new InputManager()));

    /// <summary>
    /// Where the first touch is, mouse or finger; the last place stays when nothing touches.
    /// </summary>
    public float MouseX { get; private set; }
    public float MouseY { get; private set; }
    public int MulTouchLen { get; private set; } // fingers on the screen, without the mouse

    public static void AddTouchBeginListener(OnTouchHandle listener) => Instance.TouchBegan += listener;
    /// <summary>
    /// Removal needs an equal delegate, the same method on the same object. A lambda written out
    /// again doesn't match.
    /// </summary>
    public static void RemoveTouchBeginListener(OnTouchHandle listener) => Instance.TouchBegan -= listener;

    /// <summary>
    /// Silent while there is more than one touch, as is the hold listener.
    /// </summary>
    public static void AddTouchMoveListener(OnTouchHandle listener) => Instance.TouchMoved += listener;
    public static void RemoveTouchMoveListener(OnTouchHandle listener) => Instance.TouchMoved -= listener;

    public static void AddTouchHoldListener(OnTouchHandle listener) => Instance.TouchHeld += listener; // every frame without movement
    public static void RemoveTouchHoldListener(OnTouchHandle listener) => Instance.TouchHeld -= listener;

    /// <summary>
    /// Also called while other fingers stay down, but not for a cancelled touch.
    /// </summary>
    public static void AddTouchEndListener(OnTouchHandle listener) => Instance.TouchEnded += listener;
    public static void RemoveTouchEndListener(OnTouchHandle listener) => Instance.TouchEnded -= listener;

    // Called before the end of the touch for the mouse, and after it for a finger.
    public static void AddClickListener(OnTouchHandle listener) => Instance.Clicked += listener;
    public static void RemoveClickListener(OnTouchHandle listener) => Instance.Clicked -= listener;

    // Never called at the moment: several fingers are reported when they move or hold still.
    public static void AddMulTouchBeginListener(OnMulTouchHandle listener) => Instance.FingersBegan += listener;
    public static void RemoveMulTouchBeginListener(OnMulTouchHandle listener) => Instance.FingersBegan -= listener;

    public static void AddMulTouchMoveListener(OnMulTouchHandle listener) => Instance.FingersMoved += listener;
    public static void RemoveMulTouchMoveListener(OnMulTouchHandle listener) => Instance.FingersMoved -= listener;

    public static void AddMulTouchHoldListener(OnMulTouchHandle listener) => Instance.FingersHeld += listener;
    public static void RemoveMulTouchHoldListener(OnMulTouchHandle listener) => Instance.FingersHeld -= listener;

    public static void AddMulTouchEndListener(OnMulTouchEndHandle listener) => Instance.FingersEnded += listener; // when the last finger has left
    public static void RemoveMulTouchEndListener(OnMulTouchEndHandle listener) => Instance.FingersEnded -= listener;

    public static void AddScaleListener(OnScaleHandle listener) => Instance.Scaled += listener;
    public static void RemoveScaleListener(OnScaleHandle listener) => Instance.Scaled -= listener;

    public static void AddKeyDownListener(OnKeyHandle listener) => Instance.KeyWentDown += listener;
    public static void RemoveKeyDownListener(OnKeyHandle listener) => Instance.KeyWentDown -= listener;

    public static void AddKeyUpListener(OnKeyHandle listener) => Instance.KeyWentUp += listener;
    public static void RemoveKeyUpListener(OnKeyHandle listener) => Instance.KeyWentUp -= listener;

    public static void AddKeyHoldListener(OnKeyHoldHandle listener) => Instance.KeysHeld += listener; // at every key event while a key is down
    public static void RemoveKeyHoldListener(OnKeyHoldHandle listener) => Instance.KeysHeld -= listener;

    public static void AddTouchDebugListener(OnTouchDebugHandle listener) => Instance.Debugged += listener; // receives the texts of TellDebug
    public static void RemoveTouchDebugListener(OnTouchDebugHandle listener) => Instance.Debugged -= listener;

    /// <summary>
    /// Runs the listeners directly, so an exception from one reaches the caller and skips the rest.
    /// </summary>
    public static void TellDebug(string text) => Instance.Debugged?.Invoke(text);

    /// <summary>
    /// Drops only the listeners. The component still runs, so listeners added later get events as
    /// before.
    /// </summary>
    public void Shutdown()
    {
        TouchBegan = TouchMoved = TouchHeld = TouchEnded = Clicked = null;
        FingersBegan = FingersMoved = FingersHeld = null;
        FingersEnded = null;
        Scaled = null;
        KeyWentDown = KeyWentUp = null;
        KeysHeld = null;
        Debugged = null;
    }

    public void CheckTouch()
    {
        if (Input.Touches is [var touch, ..])
            FollowFirst(touch);
        // Runs even without touches, because CountFingers must notice that the last finger has
        // left.
        GetTouchInput();
        if (Input.Wheel is var turned and not 0)
            Call(Scaled, turned);
    }

    /// <summary>Reports events with several fingers.</summary>
    public void GetTouchInput()
    {
        var before = _fingers;
        var isMoved = false;
        if (Input.Touches.Count > 1)
        {
            // A new list, because the old one's positions are still needed for the scale below.
            _fingers = [];
            for (var i = 0; i < Input.Touches.Count; i++)
            {
                if (Input.Touches[i] is not { Phase: not (TouchPhase.Ended or TouchPhase.Cancelled) } touch)
                    continue;
                _fingers.Add(new MulTouchData { id = i, x = touch.Position.X, y = touch.Position.Y });
                isMoved |= touch.Phase == TouchPhase.Moved;
            }
        }
        CountFingers();
        // Both counts matter: with fewer than two touches the list is left from an earlier frame,
        // and with two or more it lacks those that have just ended.
        if (Input.Touches.Count < 2 || _fingers.Count < 2)
            return;

        // One moving finger is enough to report them all as moved.
        foreach (var listener in Delegate.EnumerateInvocationList(isMoved ? FingersMoved : FingersHeld))
            Guard.Run(() => listener(_fingers.Count, _fingers));
        // 200 pixels apart before and 225 now gives (225 - 200) / 50 = 0.5; fingers that close in
        // give a negative scale. Spread needs two entries in both lists.
        if (isMoved && before.Count >= 2 && (Spread(_fingers) - Spread(before)) / PixelsPerScale is var scale and not 0)
            Call(Scaled, scale);
    }

    protected override void OnAdded() => Input.KeyChanged += TakeKey;

    protected override void OnRemoved() => Input.KeyChanged -= TakeKey;

    protected override void OnFrame(float delta) => CheckTouch();

    /// <summary>
    /// Measures between the first two fingers only; a third has no effect on the scale.
    /// </summary>
    private static float Spread(List<MulTouchData> fingers) => Vector2.Distance(new(fingers[0].x, fingers[0].y), new(fingers[1].x, fingers[1].y));

    private void CountFingers()
    {
        if (Input.Touches.Count > 1)
        {
            // At least 1, even if all fingers left in this frame: the end is reported in the next one.
            MulTouchLen = Math.Max(1, _fingers.Count);
        }
        else if (Input.Touches is [{ Id: not Mouse }])
        {
            // A lone finger counts too, so FingersEnded also follows a plain tap. A mouse press
            // leaves the count as it is.
            MulTouchLen = 1;
        }
        else if (Input.Touches.Count == 0 && MulTouchLen > 0)
        {
            // Reset first, so the end is reported once and not in every frame without touches.
            MulTouchLen = 0;
            foreach (var listener in Delegate.EnumerateInvocationList(FingersEnded))
                Guard.Run(() => listener());
        }
    }

    // A second finger becomes the current one when the first has left, so that two thumbs can tap alternately.
    private void FollowFirst(Touch touch)
    {
        (MouseX, MouseY) = (touch.Position.X, touch.Position.Y);
        // A finger that was already down when the first one left is past Began, so only its id
        // shows that it is new. It gets a begin at its present place, and its click is measured
        // from there.
        if (touch.Id != _first || touch.Phase == TouchPhase.Began)
        {
            _first = touch.Id;
            _start = touch.Position;
            Call(TouchBegan, touch.Position);
        }
        switch (touch.Phase)
        {
            // The condition covers both phases. Ended and Cancelled aren't held back, so the
            // lifting of the first finger is reported even with others down.
            case TouchPhase.Moved or TouchPhase.Still when Input.Touches.Count > 1:
                break; // GetTouchInput reports several fingers
            case TouchPhase.Moved:
                Call(TouchMoved, touch.Position);
                break;
            case TouchPhase.Still:
                Call(TouchHeld, touch.Position);
                break;
            case TouchPhase.Ended:
                End(touch);
                break;
            case TouchPhase.Cancelled:
                // A cancelled touch is forgotten without an end or a click.
                _first = None;
                break;
        }
    }

    private void End(Touch touch)
    {
        // Cleared so that the next touch begins anew even with the same id, as with the mouse.
        _first = None;
        // Only the start and the end count, not the path between. With a step of 50, ending 30
        // pixels right and 30 up is about 42 away and clicks; 40 and 40 is about 57 and doesn't,
        // nor does exactly 50.
        var clicks = Vector2.Distance(touch.Position, _start) < MoveStep;
        if (clicks && touch.Id == Mouse)
            Call(Clicked, touch.Position);
        Call(TouchEnded, touch.Position);
        if (clicks && touch.Id != Mouse)
            Call(Clicked, touch.Position);
    }

    // Doesn't use Guard, because its delegate would create garbage in every frame with a finger down.
    private static void Call(OnTouchHandle? listeners, Vector2 place)
    {
        // Without listeners the event is null and the loop has no rounds. Each listener has its
        // own try, so one that throws doesn't keep the touch from the others.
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

    private static void Call(OnScaleHandle? listeners, float scale)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard.Run(() => listener(scale));
    }

    private static void Call(OnKeyHandle? listeners, Key key)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard.Run(() => listener(key));
    }

    /// <summary>
    /// Pressing A, then B, then releasing A and B gives: down A, held [A]; down B, held [A, B]; up
    /// A, held [B]; up B and no held call.
    /// </summary>
    private void TakeKey(KeyEvent key)
    {
        if (!key.Down)
        {
            Call(KeyWentUp, key.Key);
            _held.Remove(key.Key);
        }
        else if (!_held.Contains(key.Key))
        {
            _held.Add(key.Key);
            Call(KeyWentDown, key.Key);
        }
        if (_held.Count == 0)
            return;
        // Also reached by repeated down events, which don't call KeyWentDown, and by a release
        // while other keys stay down.
        foreach (var listener in Delegate.EnumerateInvocationList(KeysHeld))
            Guard.Run(() => listener(_held));
    }
}
