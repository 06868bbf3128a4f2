using Diorama;
using Diorama.Inputs;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Splits a horizontal scroll box into pages. Layouts contain it as a <c>flippanel</c>; see <see cref="LayoutWords"/>.</summary>
public sealed class FlipPanel : Component
{
    private const float MoveTime = 0.1f;
    private const float Nearness = 0.0004f;

    private readonly List<Node?> _marks = [];
    private int _pageCount;
    private float _target;
    private float _speed;
    private float _rolled;
    private bool _isMoving;
    private bool _isHeld;
    private bool _isTouched;

    public int currentIndex { get; private set; } // from 0

    public UiNode? Left { get; init; }
    public UiNode? Right { get; init; }
    public UiNode? Bar { get; init; } // the parent of the page buttons
    public UiNode? Item { get; init; } // the template of a page button: "Text" shows its number, and "Mark" is visible on the current page
    public UiNode? Group { get; init; } // hidden while the player drags the pages

    private ScrollBox Box => (ScrollBox)Node;

    // The scroll distance between two pages; 0 if there is only one.
    private float Step => _pageCount > 1 ? 1f / (_pageCount - 1) : 0;

    public void OnInit(IReadOnlyList<UiNode> pages)
    {
        _pageCount = pages.Count;
        Box.Content.Arrange = new Arrange(Flow.Row, Cell: Box.Size with { Y = 0 });
        foreach (var page in pages)
        {
            page.SetParent(Box.Content);
            page.Active = true;
        }
        Box.Scrolled = default;

        Bar?.DestroyChildren();
        _marks.Clear();
        for (var i = 0; i < _pageCount && Item is not null; i++)
            AddButton(i);
        Show(0);
    }

    public void OnButtonClick(int index)
    {
        if (index < 0 || index >= _pageCount)
            return;
        Show(index);
        _isMoving = true;
    }

    public int GetCurrentIndex() => currentIndex;

    public void OnPointerDown(PointerEvent? data = null) => Hold(true); // elements outside the panel can call it and the next three

    public void OnPointerUp(PointerEvent? data = null)
    {
        Hold(false);
        _speed = 0;
        OnButtonClick(Step > 0 ? (int)MathF.Ceiling(Box.Scrolled.X / Step - 0.5f) : 0); // the nearest page
    }

    public void OnBeginDrag(PointerEvent data) => OnPointerDown(data);

    public void OnEndDrag(PointerEvent data) => OnPointerUp(data);

    protected override void OnAdded()
    {
        Left?.AddClick(() => OnButtonClick(currentIndex - 1));
        Right?.AddClick(() => OnButtonClick(currentIndex + 1));
        Box.WheelTurned += Roll;
    }

    protected override void OnFrame(float delta)
    {
        if (Input.Touches is [{ Phase: TouchPhase.Began } touch, ..] && IsInside(UiRoot.At(touch.Position)))
        {
            _isTouched = true;
            OnPointerDown();
        }
        else if (_isTouched && Input.Touches is not [{ Phase: TouchPhase.Moved or TouchPhase.Still }, ..])
        {
            // The touch may have ended while the panel was hidden or the game was paused.
            _isTouched = false;
            OnPointerUp();
        }
        // The scroll box itself returns from beyond its ends.
        if (_isMoving && !_isHeld && !Box.IsBeyond)
            Move();
    }

    // One page for each notch of the wheel.
    private void Roll(float notches)
    {
        _rolled += notches;
        var pages = (int)_rolled;
        _rolled -= pages;
        OnButtonClick(Math.Clamp(currentIndex - pages, 0, Math.Max(0, _pageCount - 1)));
    }

    private bool IsInside(Node? node) => node is not null && (node == Node || IsInside(node.Parent));

    private void Hold(bool isHeld)
    {
        _isHeld = isHeld;
        Group?.SetVisible(!isHeld);
    }

    private void Move()
    {
        var place = Tweens.Chase(Box.Scrolled.X, _target, ref _speed, MoveTime, Clock.RealDelta);
        _isMoving = MathF.Abs(place - _target) >= Nearness;
        Box.Scrolled = Box.Scrolled with { X = _isMoving ? place : _target };
    }

    private void Show(int index)
    {
        currentIndex = index;
        _target = Step * index;
        for (var i = 0; i < _marks.Count; i++)
            _marks[i]?.Active = i == index;
        Left?.SetVisible(index > 0);
        Right?.SetVisible(index + 1 < _pageCount);
    }

    private void AddButton(int index)
    {
        var button = (UiNode)Item!.Duplicate(Bar);
        button.Active = true;
        if (button.Find("Text") is Label text)
            text.Text = $"{index + 1}";
        _marks.Add(button.Find("Mark"));
        button.AddClick(() => OnButtonClick(index));
    }
}
