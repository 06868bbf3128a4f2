using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Shows a sprite or a panel from the theme.</summary>
public class Picture : UiNode
{
    private string _panel = "";
    private PanelLook? _look;
    private UiNode? _hole;

    public Picture(string name = "", Node? parent = null) : base(name, parent) { }

    public Sprite? Sprite // stretched to the rectangle, unless KeepShape is set
    {
        get;
        set
        {
            field = value;
            value?.AskForAtlas?.Invoke();
        }
    }

    // From the theme, like "card" or "button-l green". Used if there is no sprite. "plain" is a rectangle in the node's colour.
    public string Panel
    {
        get => _panel;
        set
        {
            _panel = value ?? "";
            _look = _panel.Length == 0 ? null : Tree?.Theme.Panel(_panel);
        }
    }

    public FillKind FillKind { get; set; }
    public float Fill { get; set; } = 1; // the visible share, 0 to 1
    public float FillStart { get; set; } // of a ring, in turns from the top
    public bool KeepShape { get; set; } // keeps the sprite's aspect ratio
    public bool IsMask { get; set; } // cuts children and their hit areas to the picture, which a transparent colour hides
    public float HitAlpha { get; set; } // pointers react only to more opaque parts; 0: to the whole rectangle

    public UiNode? Hole // inside its rectangle, the picture is neither drawn nor hit
    {
        get => HoleName.Length > 0 ? Scope?.Named<UiNode>(HoleName) : _hole;
        set
        {
            _hole = value;
            HoleName = "";
        }
    }

    internal string HoleName { get; set; } = ""; // in the layout file
    internal virtual PanelLook? PanelNow => _look; // in its current state

    public void UseSpriteSize()
    {
        if (Sprite != null)
            Size = Sprite.Size;
    }

    private protected override void TakeOver(Node original)
    {
        var other = (Picture)original;
        (Sprite, Panel, Fill) = (other.Sprite, other.Panel, other.Fill);
        base.TakeOver(original);
    }

    internal override void Paint(Canvas canvas) => Paint(canvas, PanelNow, Color);

    internal void PaintMask(Canvas canvas) => Paint(canvas, PanelNow?.Shape, new Rgba(1, 1, 1));

    internal bool Shows(Vector2 local, float alpha) // at least this opaque
    {
        var area = Sprite != null && KeepShape ? Shaped(RectNow, Sprite.Size) : RectNow;
        if (!new PictureFill(FillKind, Fill, FillStart).Part(area).Contains(local))
            return false;
        return Sprite != null
            ? Sprite.Alpha.At((local - new Vector2(area.X, area.Y)) / new Vector2(area.Width, area.Height)) >= alpha
            : PanelNow is { } look && look.Covers(local - area.Center, new Vector2(area.Width, area.Height) / 2);
    }

    private void Paint(Canvas canvas, PanelLook? panel, Rgba color)
    {
        var area = RectNow;
        var hole = Hole.OrNull() is { IsActiveInTree: true } node ? HoleArea(node) : (Area?)null;
        var fill = new PictureFill(FillKind, Math.Clamp(Fill, 0, 1), FillStart);
        if (Sprite != null)
        {
            canvas.Picture(KeepShape ? Shaped(area, Sprite.Size) : area, Sprite, color, fill, hole);
            return;
        }
        if (panel is not { } look || fill.Kind != FillKind.None && fill.Amount == 0)
            return;
        if (look.Tail != null)
            PaintTails(canvas, area, look.Tail);
        if (fill.Kind is FillKind.Clockwise or FillKind.CounterClockwise)
            canvas.Panel(area, look, color, fill, hole);
        else
            // A partly filled panel keeps its round ends.
            canvas.Panel(fill.Part(area) with { Y = area.Y - Sink }, look, color, PictureFill.Whole, hole);
    }

    internal override bool Covers(Vector2 local, Vector2 world) =>
        base.Covers(local, world) && (HitAlpha <= 0 || Shows(local, HitAlpha)) && (Hole.OrNull() is not { IsActiveInTree: true } hole || !HitTest.Contains(hole, world));

    private void PaintTails(Canvas canvas, Area plate, PanelLook tail)
    {
        const float Width = 120;
        const float Height = 88;
        const float Shown = 52;
        const float Below = 30;
        var left = new Area(plate.X - Shown, plate.Y + plate.Height - Below - Height, Width, Height);
        canvas.Panel(left, tail, Color, PictureFill.Whole);
        canvas.Panel(left with { X = plate.X + plate.Width + Shown - Width }, tail, Color, PictureFill.Whole);
    }

    private static Area Shaped(Area area, Vector2 shape)
    {
        var scale = MathF.Min(area.Width / shape.X, area.Height / shape.Y);
        var size = shape * scale;
        return new Area(area.Center.X - size.X / 2, area.Center.Y - size.Y / 2, size.X, size.Y);
    }

    private Area HoleArea(UiNode hole)
    {
        var rect = hole.RectNow;
        var a = ToLocal(hole.ToWorld(new Vector3(rect.X, rect.Y, 0)));
        var b = ToLocal(hole.ToWorld(new Vector3(rect.X + rect.Width, rect.Y + rect.Height, 0)));
        return new Area(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Abs(b.X - a.X), MathF.Abs(b.Y - a.Y));
    }
}
