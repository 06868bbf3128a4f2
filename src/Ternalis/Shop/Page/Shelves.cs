/*
 * Places the active children of a scroll box in lines from top to bottom. Arrange collects rows in
 * _line until the line is full or the next row doesn't match, and EndLine then sizes and places
 * them and returns the top of the next line. Remove shrinks a row and arranges the others again,
 * while LetFollow animates rows that Arrange has already placed.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Arranges the rows of a shop. Cards of the same height share a line and fill it; a single card is centred.</summary>
internal sealed class Shelves : Component
{
    private const float Gap = 24;
    private const float GapBelow = 38;
    private const float GlideTime = 0.24f;
    private const float ShrinkTime = 0.2f;
    private const float Pause = 0.03f;
    private const float Rise = 40;

    // Space above the first line for protruding badges.
    private const float Top = 34;

    /// <summary>
    /// Filled by Arrange and emptied by EndLine, so it's empty between two calls of Arrange.
    /// </summary>
    private readonly List<UiNode> _line = [];

    public required float Width { get; init; }
    public required int Columns { get; init; }
    public float Bottom { get; init; } = Gap; // space below the last line

    private ScrollBox Box => (ScrollBox)Node;

    private float HalfLine => (Width - Gap) / 2;

    public UiNode? Last { get; init; } // always comes last

    public void Arrange(bool glide = false)
    {
        if (Last is not null)
            Last.Index = Box.Content.Children.Count - 1;
        var y = Top;
        foreach (var child in Box.Content.Children)
        {
            if (child is not UiNode { Active: true } row)
                continue;
            if (_line.Count == Columns || (_line.Count > 0 && !Matches(row, _line[0])))
                y = EndLine(y, glide);
            _line.Add(row);
        }
        if (_line.Count > 0)
            y = EndLine(y, glide);
        // y already includes the gap below the last line, which Bottom replaces. One line of
        // height 200 with a Bottom of 24 gives 34 + 200 + 24 = 258.
        Box.FixedSize = new Vector2(0, y - GapBelow + Bottom);
    }

    public void Remove(UiNode row, Action done)
    {
        row.Touchable = false;
        row.Scale(0, ShrinkTime).With(Ease.InQuad);
        new Timeline().CallAt(ShrinkTime, () =>
        {
            done();
            Arrange(glide: true);
        }).OwnedBy(row);
    }

    /// <summary>
    /// Call it after Arrange: From makes the row's current spot the end of the movement, not its
    /// start.
    /// </summary>
    public static void LetFollow(UiNode row, int place)
    {
        row.Fade(0, GlideTime).From().After(place * Pause);
        row.MoveSpot(row.Spot - new Vector2(0, Rise), GlideTime).From().After(place * Pause).With(Ease.OutCubic);
    }

    protected override void OnAdded() => Box.Content.Arrange = null;

    private bool Matches(UiNode row, UiNode other) => IsCard(row) && IsCard(other) && row.Size.Y.Equals(other.Size.Y);

    private bool IsCard(UiNode row) => row.Size.X <= HalfLine + 1;

    private float EndLine(float y, bool glide)
    {
        // With a Width of 1000, three cards get 1024 / 3 - 24, about 317 each, and two get 488. A
        // single card is held at 488 too, so a card remains a card when it's arranged again.
        var width = IsCard(_line[0]) ? MathF.Min(HalfLine, (Width + Gap) / _line.Count - Gap) : _line[0].Size.X;
        var x = -(width + Gap) * (_line.Count - 1) / 2;
        var height = 0f;
        foreach (var row in _line)
        {
            row.Size = row.Size with { X = width };
            height = MathF.Max(height, row.Size.Y);
            var spot = new Vector2(x, -y);
            if (glide)
                row.MoveSpot(spot, GlideTime).With(Ease.OutCubic);
            else
                row.Spot = spot;
            x += width + Gap;
        }
        _line.Clear();
        return y + height + GapBelow; // top of the next line
    }
}
