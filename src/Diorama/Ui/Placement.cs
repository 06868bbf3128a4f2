/*
 * Computes where a rectangle lies in its parent, with Y pointing up. In turns anchors and offsets
 * into an area, while the other methods return changed copies and leave the original as it is.
 * Spot ties them together: At moves the pivot to a given spot, and Sized grows or shrinks the
 * rectangle around it.
 */
using System.Numerics;

namespace Diorama.Ui;

/// <summary>The position of a rectangle in its parent: each edge has an anchor (a fraction of the parent's size) and an offset.</summary>
internal readonly record struct Placement(Sides Anchors, Sides Offsets, Vector2 Pivot)
{
    /// <summary>
    /// 100 by 100 units, centred in the parent.
    /// </summary>
    public static readonly Placement Default = new(new Sides(0.5f, 0.5f, 0.5f, 0.5f), new Sides(-50, 50, 50, -50), new Vector2(0.5f));

    public static readonly Placement Full = new(new Sides(0, 1, 1, 0), default, new Vector2(0.5f));

    /// <summary>
    /// With equal anchors, the parent's size cancels out and the offsets alone give the width.
    /// </summary>
    public bool StretchesX => Anchors.Left != Anchors.Right;
    public bool StretchesY => Anchors.Bottom != Anchors.Top;

    // The pivot's position relative to the anchors.
    public Vector2 Spot => new(
        float.Lerp(Offsets.Left, Offsets.Right, Pivot.X),
        float.Lerp(Offsets.Bottom, Offsets.Top, Pivot.Y));

    public Area In(Vector2 parent) // from the parent's lower left corner
    {
        var left = Anchors.Left * parent.X + Offsets.Left;
        var bottom = Anchors.Bottom * parent.Y + Offsets.Bottom;
        return new Area(
            left,
            bottom,
            Anchors.Right * parent.X + Offsets.Right - left,
            Anchors.Top * parent.Y + Offsets.Top - bottom);
    }

    /// <summary>
    /// Opposite offsets shift by the same amount, so the size stays.
    /// </summary>
    public Placement At(Vector2 spot)
    {
        var way = spot - Spot;
        return this with
        {
            Offsets = new Sides(Offsets.Left + way.X, Offsets.Top + way.Y, Offsets.Right + way.X, Offsets.Bottom + way.Y),
        };
    }

    // Keeps the pivot's position. The parent's size matters only for stretched axes.
    public Placement Sized(Vector2 size, Vector2 parent)
    {
        var spot = Spot;
        // Offsets hold only what the anchors don't span. For a width of 300 in a parent of 400
        // with anchors 0 and 1, this is -100; with a centred pivot at spot 0, the offsets become
        // 50 and -50.
        var width = size.X - (Anchors.Right - Anchors.Left) * parent.X;
        var height = size.Y - (Anchors.Top - Anchors.Bottom) * parent.Y;
        return this with
        {
            Offsets = new Sides(
                spot.X - width * Pivot.X,
                spot.Y + height * (1 - Pivot.Y),
                spot.X + width * (1 - Pivot.X),
                spot.Y - height * Pivot.Y),
        };
    }

    /// <summary>
    /// Spot changes with the pivot, so a later At or Sized works from another point.
    /// </summary>
    public Placement Pivoted(Vector2 pivot) => this with { Pivot = pivot }; // keeps the rectangle

    public Placement FromLeft(float x, float width) => new(
        Anchors with { Left = 0, Right = 0 },
        Offsets with { Left = x, Right = x + width },
        Pivot);

    /// <summary>
    /// Here y counts down from the parent's upper edge: y 10 and height 30 give the offsets -10 and
    /// -40.
    /// </summary>
    public Placement FromTop(float y, float height) => new(
        Anchors with { Top = 1, Bottom = 1 },
        Offsets with { Top = -y, Bottom = -y - height },
        Pivot);

    /// <summary>
    /// Opposite edges swap as well as change sign, otherwise left would end up beyond right.
    /// Offsets 10 and 60 at anchor 0 become -60 and -10 at anchor 1.
    /// </summary>
    public Placement Mirrored(bool sideways, bool upright) => new(
        new Sides(
            sideways ? 1 - Anchors.Right : Anchors.Left,
            upright ? 1 - Anchors.Bottom : Anchors.Top,
            sideways ? 1 - Anchors.Left : Anchors.Right,
            upright ? 1 - Anchors.Top : Anchors.Bottom),
        new Sides(
            sideways ? -Offsets.Right : Offsets.Left,
            upright ? -Offsets.Bottom : Offsets.Top,
            sideways ? -Offsets.Left : Offsets.Right,
            upright ? -Offsets.Top : Offsets.Bottom),
        Pivot);
}
