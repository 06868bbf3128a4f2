using System.Numerics;

namespace Diorama.Ui;

/// <summary>The parts of sliders and gauges: "Bar" is cut to the value, "Knob" moves with it.</summary>
internal static class ShareBar
{
    /// <summary>Every slider and gauge has parts of these names.</summary>
    public static bool IsPart(Type owner, string name) => name is "Bar" or "Knob" && (owner == typeof(Slider) || owner == typeof(Gauge));

    public static void Show(Picture owner, float share)
    {
        if (owner.Child("Bar") is Picture bar)
            Cut(bar, share);
        else if (owner.FillKind != FillKind.None)
            owner.Fill = share;
        if (owner.Child("Knob") is UiNode knob)
            Move(knob, share);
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
