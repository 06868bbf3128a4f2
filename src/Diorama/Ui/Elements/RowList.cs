/*
 * Shows a long list with few nodes: _rows holds those in view, where _rows[i] stands for item
 * _first + i, and _spare holds those waiting for reuse. Nothing is shown until Prototype is set,
 * which OnBuilt does. Scrolling, animation, Refresh and ShowRow lead to ShowRows, which asks the
 * grid for the visible range, lets Exchange swap nodes, places them, and renders just the newly
 * taken ones.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A list of equal rows. Only the visible ones exist, and they are reused while scrolling.</summary>
public class RowList : ScrollBox
{
    private readonly List<UiNode> _rows = [];
    private readonly List<UiNode> _spare = [];
    /// <summary>
    /// Nodes taken during the current pass, which still show their former item until rendered.
    /// </summary>
    private readonly List<UiNode> _fresh = [];
    private int _first;
    private int _count;
    private int _selected = -1;

    public RowList(string name = "", Node? parent = null) : base(name, parent) { }

    public event Action<int, UiNode>? RowClicked; // after Selected has changed

    public int Count
    {
        get => _count;
        set
        {
            // Setting the same number again still renders the visible rows anew, because Refresh
            // takes them all back.
            _count = Math.Max(0, value);
            Refresh();
        }
    }

    public Action<int, UiNode>? Render { get; set; } // rows are reused, so it must set everything each time

    public int Selected // -1: none
    {
        get => _selected;
        set
        {
            if (value == _selected)
                return;
            // _selected changes before both rows are rendered, so Render can read Selected to move
            // the highlight. Items out of view are skipped.
            var former = _selected;
            _selected = value;
            RenderRow(former);
            RenderRow(value);
        }
    }

    internal RowGrid Grid { get; set; } = new(default, default, 1);

    internal UiNode? Prototype { get; set; } // the inactive template for rows

    public UiNode? Row(int index) => index >= _first && index < _first + _rows.Count ? _rows[index - _first] : null;

    public void Refresh()
    {
        if (Prototype == null)
            return;
        // The size comes first, because KeepInside limits the offset by it.
        Body.FixedSize = Grid.Size(_count, Cell, MovesX);
        KeepInside();
        _spare.InsertRange(0, _rows); // first, so that each row keeps its node, and the keyboard's selection stays in place
        _rows.Clear();
        ShowRows();
    }

    public void ShowRow(int index)
    {
        if (Prototype == null || index < 0 || index >= _count)
            return;
        Show(Grid.Place(index, Cell, MovesX));
        ShowRows();
    }

    internal override void OnBuilt()
    {
        base.OnBuilt();
        // The grid takes over the arrangement, which is then removed from Body, as Put places the
        // rows.
        if (Body.Arrange is { } arrange)
            Grid = new RowGrid(arrange.Gap, arrange.Pad, Math.Max(1, arrange.Columns));
        Body.Arrange = null;
        Prototype = ChildSpan.ToArray().OfType<UiNode>().FirstOrDefault(child => child != Body);
    }

    internal override bool Animate(float seconds)
    {
        ShowRows();
        return base.Animate(seconds);
    }

    private protected override void OnScrolled()
    {
        ShowRows();
        base.OnScrolled();
    }

    private Vector2 Cell => Grid.Cell(Prototype!.Placement, Size, MovesX);

    private void ShowRows()
    {
        if (Prototype == null || Tree == null)
            return;
        var cell = Cell;
        Body.FixedSize = Grid.Size(_count, cell, MovesX);
        var (first, end) = Grid.InView(_count, cell, MovesX ? Offset.X : Offset.Y, MovesX ? SizeNow.X : SizeNow.Y, MovesX);
        var changed = Exchange(first, end);
        for (var i = 0; i < _rows.Count; i++)
            Put(_rows[i], Grid.Place(first + i, cell, MovesX));
        if (!changed)
            return;
        // Released rows stay active until here, so one that is taken again in the same pass is not
        // switched off in between.
        foreach (var row in _spare)
            row.Active = false;
        // Render may call back into the list and change _fresh, which a foreach would not survive.
        for (var i = 0; i < _fresh.Count; i++)
            RenderRow(_first + _rows.IndexOf(_fresh[i]));
        _fresh.Clear();
    }

    // Releases rows that have left the view and creates those that have entered it.
    private bool Exchange(int first, int end)
    {
        // An equal range is not enough: after Count drops to 0 with _first at 0, both ranges are
        // empty, but the spare rows must still be hidden.
        if (first == _first && end == _first + _rows.Count && _spare.TrueForAll(static row => !row.Active))
            return false;
        // Without overlap, as in a jump from items 0-9 to 100-109, everything is released at once;
        // the loop below would run out of rows to remove.
        if (first >= _first + _rows.Count || end <= _first)
        {
            _spare.AddRange(_rows);
            _rows.Clear();
            _first = first;
        }
        for (; _first < first; _first++)
            Spare(0);
        while (_first + _rows.Count > end)
            Spare(_rows.Count - 1);
        for (; _first > first; _first--)
            _rows.Insert(0, TakeRow());
        while (_first + _rows.Count < end)
            _rows.Add(TakeRow());
        return true;
    }

    private void Spare(int place)
    {
        _spare.Add(_rows[place]);
        _rows.RemoveAt(place);
    }

    private UiNode TakeRow()
    {
        UiNode row;
        if (_spare.Count > 0)
        {
            row = _spare[0];
            _spare.RemoveAt(0);
            row.Active = true;
        }
        else
        {
            row = (UiNode)Prototype!.Duplicate(Body);
            row.Clicked += () => Click(row);
        }
        _fresh.Add(row);
        return row;
    }

    private void Click(UiNode row)
    {
        // A row no longer in _rows gives IndexOf -1, hence _first - 1, and its click is ignored.
        var index = _first + _rows.IndexOf(row);
        if (index < _first)
            return;
        Selected = index;
        Guard.Raise(RowClicked, index, row);
    }

    private void RenderRow(int index)
    {
        if (Row(index) is { } row && Render is { } render)
            Guard.Run(() => render(index, row), $"Row {index} of '{Name}'");
    }

    private void Put(UiNode row, Area place) =>
        row.SetPlacement(new Placement(row.Placement.Anchors, row.Placement.Offsets, new Vector2(0.5f)).FromLeft(place.X, place.Width).FromTop(place.Y, place.Height).Mirrored(FromRight, FromBottom), true);
}
