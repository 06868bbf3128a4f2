/*
 * Converts the placement attributes into anchors, offsets and a pivot. Setters handles an
 * element's normal attributes, and PageReader calls Read with the values of a page, so both follow
 * the same rules. Read either takes explicit anchors or lets Axis work out each direction
 * separately. Heights count upwards: the top is 1 and the bottom 0.
 */
using System.Numerics;
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>Calculates the rectangle of a UI element from its attributes.</summary>
internal static class PlacementReader
{
    public static readonly string[] Attributes = ["at", "x", "y", "w", "h", "fill", "anchors", "offsets", "pivot"];

    public static IEnumerable<Action<object>> Setters(LayoutSource source, ElementKind kind)
    {
        // Remains in use if an attribute can't be parsed.
        var placement = Placement.Full;
        var ownSize = OwnSize(source, kind);
        source.Try("place", () => placement = Read(name => source[name], ownSize));
        yield return node => ((UiNode)node).SetPlacement(placement, true);
        // A label fits its text only in a direction that has no given size and isn't stretched.
        var fits = (source["w"] == null && !placement.StretchesX, source["h"] == null && !placement.StretchesY);
        if (kind.Type == typeof(Label) && fits != default)
            yield return node => ((Label)node).FitsText = fits;
    }

    // Zero for elements that determine their own size (texts, sprites, arranged boxes), so that a missing size doesn't stretch them.
    public static Vector2? OwnSize(LayoutSource source, ElementKind kind)
    {
        if (kind.Type == typeof(Label) || source["fit"] is "true" or "yes" or "1")
            return Vector2.Zero;
        return source["sprite"] is { } sprite && kind.Type.IsAssignableTo(typeof(Picture)) ? SpriteText.Find(sprite)?.Size : null;
    }

    public static Placement Read(Func<string, string?> attribute, Vector2? ownSize)
    {
        var at = At(attribute("at") ?? "center");
        var pivot = attribute("pivot") is { } given ? AttributeText.Pair(given) : (Vector2?)null;
        // Explicit anchors win: "at", "x", "y", "w", "h" and "fill" then have no effect.
        if (attribute("anchors") is { } anchors)
        {
            var offsets = attribute("offsets") is { } distances ? AttributeText.Sides(distances) : default;
            return new Placement(AttributeText.Sides(anchors), offsets, pivot ?? new Vector2(0.5f));
        }

        var fill = attribute("fill") is { } margins ? AttributeText.Sides(margins) : (Sides?)null;
        // With "fill", the element's own size is ignored, so a direction without "w" or "h"
        // stretches between its margins. For example, fill="10" h="40" stretches the width and
        // fixes the height.
        var own = fill == null ? ownSize : null;
        var x = Axis(at.X, Number("x"), Number("w") ?? own?.X, fill?.Left ?? 0, fill?.Right ?? 0);
        var y = Axis(at.Y, Number("y"), Number("h") ?? own?.Y, fill?.Bottom ?? 0, fill?.Top ?? 0);
        // Sides takes left, top, right, bottom, so the high end of y comes second.
        return new Placement(new Sides(x.Low, y.High, x.High, y.Low), new Sides(x.From, y.To, x.To, y.From), pivot ?? new Vector2(x.Pivot, y.Pivot));

        float? Number(string name) => attribute(name) is { } text ? AttributeText.Number(text) : null;
    }

    private static (float Low, float High, float From, float To, float Pivot) Axis(
        float at, float? shift, float? size, float lowMargin, float highMargin)
    {
        var move = shift ?? 0;
        // Without a size the axis spans the parent, and a shift moves both ends: margins of 10 and
        // a shift of 5 give 15 and -5.
        if (size is not { } length)
            return (0, 1, lowMargin + move, move - highMargin, 0.5f);
        // The element is aligned by the same fraction as its anchor. At 1, with size 100 and shift
        // -10, it reaches from -110 to -10, so it ends 10 before the parent's edge.
        return (at, at, move - length * at, move + length * (1 - at), at);
    }

    private static Vector2 At(string text) => text switch
    {
        "topleft" => new(0, 1),
        "top" => new(0.5f, 1),
        "topright" => new(1, 1),
        "left" => new(0, 0.5f),
        "center" => new(0.5f, 0.5f),
        "right" => new(1, 0.5f),
        "bottomleft" => new(0, 0),
        "bottom" => new(0.5f, 0),
        "bottomright" => new(1, 0),
        _ => throw new FormatException($"'{text}' is no place."),
    };
}
