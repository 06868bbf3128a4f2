using System.Numerics;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Keyboard control of the UI: Tab and arrows move the focus, Enter and Space press the focused element.</summary>
internal sealed class KeyRouter(UiTree tree)
{
    // Distance between the focus ring and the element, in UI units.
    private const float Distance = 14;

    // For Tab, elements whose centres differ less than this in height are in the same line.
    private const float LineHeight = 60;

    // The share of a list that stays visible above and below the focus, since bars may cover the list's ends.
    private const float Around = 0.2f;

    // Seconds in which Enter does nothing after a press that has opened or closed a window, since nobody can have read yet what is there now.
    public const double ReadTime = 0.5;

    // Where a tap may reach an element, from its centre, in shares of its size. A row may have a button in its middle.
    private static readonly Vector2[] Spots = [Vector2.Zero, new(-0.4f, 0), new(0.4f, 0), new(0, 0.4f), new(0, -0.4f)];

    // The last focus in lower windows. It is restored when the upper window closes.
    private readonly List<UiNode> _former = [];

    private UiNode? _focus;
    private UiNode? _held;
    private PanelLook? _ring;
    private bool _isUsed; // the ring is visible only while the keyboard is used, not the mouse
    private UiNode? _pressed; // by Enter, last
    private double _pressedAt = double.MinValue;

    public UiNode? Focus
    {
        get => _focus is { IsActiveInTree: true, IsAlive: true } ? _focus : null;
        set
        {
            var former = Focus;
            if (value == former)
                return;
            if (_isUsed && value != null && former != null && !IsReachable(former))
                _former.Add(former);
            _focus = value;
            _ring = null;
            former?.OnFocusChanged(false);
            value?.OnFocusChanged(true);
        }
    }

    // The focus hears keys and has a ring only while a tap would reach it, so not below a window.
    public UiNode? Reached => Focus is { } focus && IsReachable(focus) ? focus : null;

    public bool Take(KeyEvent key) // true: the key isn't passed on
    {
        if (!key.Down)
            Release();
        else if (key.Key == Key.Tab && !IsDown(Key.Alt) && !IsDown(Key.Control))
            return Step(IsDown(Key.Shift) ? -1 : 1);
        var way = key.Down ? WayOf(key.Key) : null;
        if (way is { } arrow && Reached?.OnArrow(arrow) == true || Reached is TextField field && field.TakeKey(key))
            return true;
        if (!key.Down || IsDown(Key.Alt) || IsDown(Key.Control))
            return false;
        return way is { } to ? Move(to) : key is { Key: Key.Enter or Key.Space, Repeat: false } && Press();
    }

    // The mouse is used, so the focus disappears. Only a text field keeps it when it is pressed.
    public void Rest(UiNode? pressed)
    {
        _isUsed = false;
        _former.Clear();
        if (Focus != pressed || pressed is not TextField)
            Focus = null;
    }

    // Called once per frame, since windows may have closed.
    public void Update()
    {
        if (Focus != null || _former.Count == 0 || _former[^1] is { IsAlive: true } last && !IsReachable(last))
            return;
        Focus = _former[^1].OrNull();
        _former.RemoveAt(_former.Count - 1);
    }

    public void Paint(Canvas canvas)
    {
        if (!_isUsed || Reached is not { } focus)
            return;
        // A slider's knob reaches beyond its ends, so the ring is around the knob.
        var marked = (focus as Slider)?.Child("Knob") as UiNode ?? focus;
        if ((_ring ??= RingFor(marked)) is not { } ring)
            return;
        var panel = (marked as Picture)?.PanelNow;
        var distance = Distance + (panel?.Border ?? 0);
        var lip = panel?.Lip ?? 0;
        var area = marked.RectNow;
        canvas.Place(marked.World * Matrix4x4.CreateScale(LayerRoot.UnitsPerWorld), 1, Look.Plain);
        canvas.Panel(new Area(area.X - distance, area.Y - distance - lip, area.Width + 2 * distance, area.Height + 2 * distance + lip), ring, new Rgba(1, 1, 1), PictureFill.Whole);
    }

    // Whether a tap reaches the element.
    public bool IsReachable(UiNode node)
    {
        var middle = node.Rect.Center;
        foreach (var spot in Spots)
            if (OpenAt(node.ToScreen(middle + spot * node.Size)) == node)
                return true;
        return false;
    }

    private static Vector2? WayOf(Key key) => key switch
    {
        Key.Left => -Vector2.UnitX,
        Key.Right => Vector2.UnitX,
        Key.Up => Vector2.UnitY,
        Key.Down => -Vector2.UnitY,
        _ => null,
    };

    private static bool IsDown(Key key) => Session.Current.Input.IsPressed(key);

    // Moves the focus in reading order. The elements of a list come where the list is, however far it is scrolled.
    private bool Step(int way)
    {
        var choices = Choices().OrderBy(static node => LineOf(ListOf(node) ?? node)).ThenBy(LineOf).ThenBy(static node => MiddleOf(node).X).ToList();
        if (choices.Count == 0)
            return false;
        var place = Focus is { } focus ? choices.IndexOf(focus) : -1;
        Select(place < 0 ? Start(choices) : choices[(place + way + choices.Count) % choices.Count]);
        return true;
    }

    private bool Move(Vector2 way)
    {
        var choices = Choices();
        if (choices.Count == 0)
            return false;
        if (Focus is not { } focus || !choices.Contains(focus))
            Select(Start(choices));
        // Stays inside a list until its end, even if another element is nearer.
        else if ((Next(focus, way, choices.FindAll(node => ListOf(node) is { } list && list == ListOf(focus))) ?? Next(focus, way, choices.FindAll(node => MayEnter(focus, way, node)))) is { } next)
            Select(next);
        return true;
    }

    private bool Press()
    {
        var pause = Clock.SeenNow - _pressedAt;
        _pressedAt = Clock.SeenNow;
        var steps = Reached is { } focus ? [focus] : Steps();
        if (steps.Count == 0)
            return false;
        // If there are several default buttons, or the only one needs scrolling, Enter selects the first one instead.
        if (steps.Count > 1 || !IsReachable(steps[0]))
            Select(steps[0]);
        else if (pause >= ReadTime || _pressed != null && IsReachable(_pressed) || tree.OpenList != null) // an open drop-down list covers its button
            Press(steps[0]);
        return true;
    }

    private void Press(UiNode node)
    {
        _isUsed = true;
        Release();
        _held = _pressed = node;
        node.OnHeld(true);
        node.PressByKey();
    }

    private void Release()
    {
        _held?.OnHeld(false);
        _held = null;
    }

    private void Select(UiNode node)
    {
        _isUsed = true;
        for (var box = ListOf(node); box != null; box = ListOf(box))
            box.Show(node, Around);
        Focus = node;
    }

    // Escape closes a window, so its cross isn't the first choice.
    private static UiNode Start(List<UiNode> choices) => choices.Find(IsNextStep) ?? choices.Find(static node => node is not Button { Shortcut: Key.Escape }) ?? choices[0];

    // What Enter presses without a focus: the default button, or the only button of a window.
    private List<UiNode> Steps()
    {
        var choices = Choices();
        var steps = choices.FindAll(IsNextStep);
        return steps.Count == 0 && choices is [var only] && DrawOrder.LayerOf(only) != UiLayer.UIMain ? choices : steps;
    }

    private static bool IsNextStep(UiNode node) => node is Button { IsNextStep: true };

    // The nearest element in this direction. Elements straight ahead are preferred.
    private static UiNode? Next(UiNode from, Vector2 way, List<UiNode> choices)
    {
        var (best, least) = ((UiNode?)null, float.MaxValue);
        foreach (var node in choices)
        {
            var distance = MiddleOf(node) - MiddleOf(from);
            var ahead = Vector2.Dot(distance, way);
            var aside = (distance - ahead * way).Length();
            var sizes = Vector2.Abs(new Vector2(way.Y, way.X)) * (node.Size + from.Size) / 2;
            var gap = MathF.Max(0, aside - sizes.Length());
            var cost = ahead + 3 * gap + 0.2f * aside;
            if (node != from && ahead >= 1 && gap <= 2 * ahead && cost < least)
                (best, least) = (node, cost);
        }
        return best;
    }

    // Left and right lead only into lists at the side, not into one that goes on behind the focus.
    private static bool MayEnter(UiNode from, Vector2 way, UiNode node) =>
        way.X == 0 || ListOf(node) is not { } list || MathF.Abs(MiddleOf(from).X - MiddleOf(list).X) > list.Size.X / 2;

    // The focus may have been switched off by its last press. It stays the place from which the keys move on.
    private List<UiNode> Choices() =>
        [.. tree.Layers.SelectMany(static layer => layer.All<UiNode>()).Where(node => node.TakesFocus && (node.IsOn || node == Focus) && (IsReachable(node) || IsFarther(node)))];

    // Whether the element is in a visible list and only needs scrolling.
    private bool IsFarther(UiNode node) =>
        ListOf(node) is { } box
        && !IsWithin(OpenAt(node.ToScreen(node.Rect.Center)), box)
        && IsWithin(OpenAt(box.ToScreen(box.Rect.Center)), box);

    // Pages that wait beside the view aren't covered, but nobody sees them.
    private UiNode? OpenAt(Vector2 screen) => Session.Current.Window.Frame.Holds(screen) ? tree.OpenAt(screen) : null;

    private static bool IsWithin(Node? node, Node box) => node != null && (node == box || IsWithin(node.Parent, box));

    private static ScrollBox? ListOf(UiNode node) // not a box whose pages are turned by buttons
    {
        var box = ScrollBox.Above(node.Parent);
        return box is { IsLed: true } ? ListOf(box) : box;
    }

    private static float LineOf(UiNode node) => MathF.Round(-MiddleOf(node).Y / LineHeight);

    private static Vector2 MiddleOf(UiNode node) => node.ToScreen(node.Rect.Center) / View.PixelsPerUnit;

    private PanelLook? RingFor(UiNode node)
    {
        var ring = tree.Theme.Panel("focus");
        return ring != null && node is Picture { PanelNow: { } panel } ? ring with { Radius = panel.Radius + panel.Border + Distance } : ring;
    }
}
