/*
 * Recycles a small set of RankItem rows over all entries of dataList. The constructor reads
 * spacing and direction from the view and works out how many rows are needed, Add collects the
 * entries, and Start sizes the content, creates the rows and fills them. From then on each Moved
 * event runs ShowRows, which places and updates the rows whose entry has changed, until
 * RankMessages.RowsEnd calls OnDestroy.
 */
using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Shows a long rank list with few rows: a row that leaves the view is reused at the other end.</summary>
public sealed class ScrollCircleHelper
{
    private const int SpareRows = 10;
    private const int SpareColumns = 2;

    private readonly ScrollBox _view;
    private readonly UiNode _template;
    private readonly int _listKind;
    private readonly Arrange _grid;
    private readonly Vector2 _size;
    private readonly CancellationTokenSource _end = new();
    /// <summary>
    /// Entry index shown by each row of itemList, or -1 for a row not yet filled.
    /// </summary>
    private int[] _shown = [];

    public ScrollCircleHelper(ScrollBox view, UiNode template, int listKind)
    {
        (_view, _template, _listKind, _size) = (view, template, listKind, template.Size);
        _grid = view.Content.Arrange ?? new Arrange(Flow.Column);
        // Place docks each row by hand, so the content's own layout must not move them.
        view.Content.Arrange = null;
        if (view.MovesX == view.MovesY)
            CLog.Error("Cotent需要设置正确的Stretch");
        direction = view.MovesX ? view.FromRight ? ScrollDirection.RightToLeft : ScrollDirection.LeftToRight
            : view.FromBottom ? ScrollDirection.BottomToTop : ScrollDirection.TopToBottom;
        // One gap is added because the last item needs none after it: three items of 100 with gaps
        // of 10 fill 320, and (320 + 10) / 110 gives 3.
        var room = view.Size - new Vector2(_grid.Pad.Left + _grid.Pad.Right, _grid.Pad.Top + _grid.Pad.Bottom) + _grid.Gap;
        var fitting = room / Step;
        (rowCount, columnCount) = IsVertical
            ? ((int)(view.Size.Y / Step.Y) + SpareRows, Math.Max(1, (int)fitting.X))
            : (Math.Max(1, (int)fitting.Y), (int)(view.Size.X / Step.X) + SpareColumns);
        if ((IsVertical ? fitting.X : fitting.Y) < 1)
            CLog.Error("行列可以包含的最大个数不能是0");
        CLog.LogByColor(LogTAG.GameTAG1, "0000FF", "最大列数为：", columnCount);
        CLog.LogByColor(LogTAG.GameTAG1, "0000FF", "最大行数为：", rowCount);
        view.Moved += ShowRows;
        RankMessages.RowsEnd.ListenUntil(_end.Token, OnDestroy);
    }

    public ScrollCircleHelper(UiNode unused, ScrollBox view, UiNode template, int listKind) : this(view, template, listKind) { } // the view knows its content

    public ScrollDirection direction { get; }

    public int rowCount { get; }

    public int columnCount { get; }

    public int maxItemCount => rowCount * columnCount;

    public List<RankStruct> dataList { get; } = [];

    public List<RankItem> itemList { get; } = [];

    private bool IsVertical => direction is ScrollDirection.TopToBottom or ScrollDirection.BottomToTop;

    // Entries per line.
    private int InLine => IsVertical ? columnCount : rowCount;

    private Vector2 Step => _size + _grid.Gap;

    public void Add(RankStruct entry) => dataList.Add(entry);

    public void Clear()
    {
        dataList.Clear();
        itemList.Clear();
    }

    public void Start() // call it after adding all entries
    {
        // Rounds up: 41 entries at 4 per line need (41 + 3) / 4 = 11 lines.
        var lines = (dataList.Count + InLine - 1) / InLine;
        var length = lines * Step - _grid.Gap + new Vector2(_grid.Pad.Left + _grid.Pad.Right, _grid.Pad.Top + _grid.Pad.Bottom);
        _view.FixedSize = IsVertical ? new Vector2(_view.Size.X, length.Y) : new Vector2(length.X, _view.Size.Y);
        for (var i = 0; i < Math.Min(maxItemCount, dataList.Count); i++)
        {
            itemList.Add(new RankItem());
            itemList[i].Instantiate(_template, _view.Content);
        }
        _shown = [.. itemList.Select(static _ => -1)];
        ShowRows();
    }

    public void OnDestroy()
    {
        _view.Moved -= ShowRows;
        _end.Cancel();
        Clear();
    }

    private void ShowRows()
    {
        // With margin 10, step 110 and one entry per line, an offset of 600 gives 590 / 110, so
        // entry 5 is first.
        var first = Math.Max(0, (int)((Offset - FirstMargin) / (IsVertical ? Step.Y : Step.X))) * InLine;
        // Near the end the first entry is held back so that all rows stay in use: 100 entries on
        // 19 rows start at 81 at the latest.
        first = Math.Min(first, Math.Max(0, dataList.Count - itemList.Count));
        for (var entry = first; entry < Math.Min(first + itemList.Count, dataList.Count); entry++)
        {
            // Every entry has a fixed row, so entries still in view don't change.
            var row = entry % itemList.Count;
            // Skipping it also keeps the last entry's row from requesting the next page on every
            // scroll step.
            if (_shown[row] == entry)
                continue;
            _shown[row] = entry;
            Place(itemList[row].sceneObject, entry);
            itemList[row].UpdateView(dataList[entry], _listKind, dataList.Count);
        }
    }

    private float FirstMargin => direction switch
    {
        ScrollDirection.TopToBottom => _grid.Pad.Top,
        ScrollDirection.BottomToTop => _grid.Pad.Bottom,
        ScrollDirection.LeftToRight => _grid.Pad.Left,
        _ => _grid.Pad.Right,
    };

    // Distance scrolled from the start.
    private float Offset
    {
        get
        {
            // Content shorter than the view leaves no room, so the offset is 0. From the top,
            // content of 2200 in a view of 1000 with Scrolled.Y at 0.75 gives 0.25 * 1200 = 300.
            var room = Vector2.Max(Vector2.Zero, (_view.FixedSize ?? _view.Size) - _view.Size);
            return direction switch
            {
                ScrollDirection.TopToBottom => (1 - _view.Scrolled.Y) * room.Y,
                ScrollDirection.BottomToTop => _view.Scrolled.Y * room.Y,
                ScrollDirection.LeftToRight => _view.Scrolled.X * room.X,
                _ => (1 - _view.Scrolled.X) * room.X,
            };
        }
    }

    private void Place(UiNode row, int entry)
    {
        var (line, side) = (entry / InLine, entry % InLine);
        var (column, place) = IsVertical ? (side, line) : (line, side);
        var (isFromRight, isFromBottom) = (direction == ScrollDirection.RightToLeft, direction == ScrollDirection.BottomToTop);
        row.Dock(isFromRight ? Edge.Right : Edge.Left, (isFromRight ? _grid.Pad.Right : _grid.Pad.Left) + column * Step.X, _size.X);
        row.Dock(isFromBottom ? Edge.Bottom : Edge.Top, (isFromBottom ? _grid.Pad.Bottom : _grid.Pad.Top) + place * Step.Y, _size.Y);
    }
}
