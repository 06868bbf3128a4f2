/*
 * Turns a share from 0 to 1 into the look of a control. Show cuts the bar, or the owner's own fill
 * if there is no bar, and then moves the knob by its anchors. Slide places a knob differently,
 * keeping it within its parent's ends.
 */
using System.Numerics;

namespace Diorama.Ui;

/// <summary>The common parts of sliders and gauges: "Bar" is cut to the value, and "Knob" moves with it.</summary>
internal static class ShareBar
{
    // Sliders, gauges and toggles use these names for their own parts.
    public static bool IsPart(Type owner, string name) => name is "Bar" or "Knob" && (owner == typeof(Slider) || owner == typeof(Gauge) || owner == typeof(Toggle));

    public static void Show(Picture owner, float share)
    {
        if (owner.Child("Bar") is Picture bar)
            Cut(bar, share);
        else if (owner.FillKind != FillKind.None)
            owner.Fill = share;
        if (owner.Child("Knob") is UiNode knob)
            Move(knob, share);
    }

    public static void Slide(UiNode knob, float share)
    {
        var size = knob.Size;
        // The gap at the ends equals the one above and below: a knob 30 high in a parent 40 high
        // starts 5 from the left and stops 5 before the right end.
        var inset = MathF.Max(0, ((knob.Parent as UiNode)?.Size.Y ?? 0) - size.Y) / 2;
        var spot = inset * (1 - 2 * share);
        knob.SetPlacement(
            new Placement(
                knob.Placement.Anchors with { Left = share, Right = share },
                knob.Placement.Offsets with { Left = spot - size.X * share, Right = spot + size.X * (1 - share) },
                knob.Placement.Pivot with { X = share }),
            false);
    }

    private static void Cut(Picture bar, float share)
    {
        if (bar.FillKind == FillKind.None)
            bar.FillKind = FillKind.LeftToRight;
        bar.Fill = share;
    }

    private static void Move(UiNode knob, float share)
    {
        knob.Anchors = knob.Anchors with { Left = share, Right = share };
        knob.Spot = new Vector2(0, knob.Spot.Y);
    }
}
