using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Shows the selected option, and opens a list of all options when tapped.</summary>
public class DropDown : Button
{
    private const int MostRows = 6;
    private const float Gap = 16;

    private IReadOnlyList<string> _options = [];
    private int _value;
    private UiNode? _cover;

    public DropDown(string name = "", Node? parent = null) : base(name, parent) => Destroyed += Close;

    public event Action<int>? Changed;

    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            _options = value;
            Close();
            ShowValue();
        }
    }

    public int Value // the index of the selected option
    {
        get => _value;
        set
        {
            if (value == _value)
                return;
            _value = value;
            ShowValue();
            Guard.Raise(Changed, value);
        }
    }

    public string ListPanel { get; set; } = ""; // behind the open list; empty: none

    public bool IsOpen => _cover != null;

    // The template for rows. Its "Text" shows the option, and its "Mark" is visible for the selected one. Null: rows look like the button.
    private UiNode? Item { get; set; }

    public void Open()
    {
        if (IsOpen || Tree is not { } tree || _options.Count == 0)
            return;
        tree.OpenList?.Close();
        tree.OpenList = this;
        // The list is a child of the layer, so that no scroll box clips it.
        var layer = DrawOrder.LayerOf(this);
        _cover = new UiNode($"{Name} options", UiRoot.Of(layer)) { Sort = new UiSort(layer, int.MaxValue) };
        _cover.Stretch();
        _cover.Clicked += Close;
        var list = new Picture("List", _cover) { Panel = ListPanel, Hit = true };
        var box = new ScrollBox("Rows", list);
        // Buttons are drawn slightly larger than their rectangles.
        var gap = Item == null ? Gap : 0;
        box.Stretch(new Sides(-gap, 0, -gap, 0));
        box.Content.Arrange = new Arrange(Flow.Column, new Vector2(gap), new Sides(gap, 0, gap, gap));
        for (var i = 0; i < _options.Count; i++)
            AddRow(box.Content, i);
        Put(list, (((UiNode)box.Content.Children[0]).Size.Y + gap) * Math.Min(_options.Count, MostRows));
        box.Clip = box.Room != Vector2.Zero;
        var chosen = (UiNode)box.Content.Children[Math.Clamp(_value, 0, _options.Count - 1)];
        box.Show(chosen);
        if (HasFocus)
            chosen.HasFocus = true;
        tree.Animate(this);
    }

    public void Close()
    {
        var cover = _cover;
        _cover = null;
        cover?.Destroy();
    }

    internal override void OnBuilt()
    {
        base.OnBuilt();
        Item = ChildSpan.ToArray().OfType<UiNode>().FirstOrDefault(static child => child.Source is { IsTemplate: true });
    }

    internal override bool Animate(float seconds)
    {
        if (!IsActiveInTree)
            Close();
        return base.Animate(seconds) | IsOpen;
    }

    private protected override void OnClick()
    {
        base.OnClick();
        if (Interactable)
            Open();
    }

    private void AddRow(Node content, int index)
    {
        var row = (UiNode?)Item?.Duplicate(content) ?? MakeRow(content);
        if ((row.Find("Text") ?? (row as Button)?.Caption) is Label text)
            text.Text = _options[index];
        if (row.Find("Mark") is { } mark)
            mark.Active = index == _value;
        row.TakesFocus = true;
        row.Clicked += () =>
        {
            Close();
            Value = index;
        };
    }

    private Button MakeRow(Node content) => new("Row", content) { Panel = Panel, CaptionStyle = CaptionStyle, Anchors = new Sides(0, 1, 1, 1), Offsets = new Sides(0, 0, 0, -Size.Y) };

    // Opens the list below the button, or above it if there is more space.
    private void Put(UiNode list, float height)
    {
        var cover = (UiNode)list.Parent!;
        var low = cover.FromScreen(ToScreen(new Vector2(Rect.X, Rect.Y)));
        var high = cover.FromScreen(ToScreen(new Vector2(Rect.X + Rect.Width, Rect.Y + Rect.Height)));
        var (below, above) = (low.Y - cover.Rect.Y - Gap, cover.Rect.Y + cover.Rect.Height - high.Y - Gap);
        var goesUp = below < height && above > below;
        height = MathF.Min(height, goesUp ? above : below);
        list.Size = new Vector2(high.X - low.X, height);
        list.Spot = new Vector2((low.X + high.X) / 2, goesUp ? high.Y + Gap + height / 2 : low.Y - Gap - height / 2);
    }

    private void ShowValue() => Text = _value >= 0 && _value < _options.Count ? _options[_value] : "";
}
