/*
 * Sets, reads and animates one value of a node, which a transition names by a string such as "x"
 * or "opacity". Transition calls Set for the start value of a track and Move for the tween to its
 * end value. On a UiNode, x and y mean Spot, but tweens work on LocalPosition, so Move converts
 * the target with SpotShift.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Sets the values that transitions change. Positions have the same meaning as the attributes x and y.</summary>
internal static class TrackValue
{
    public static void Set(Node node, string value, float to)
    {
        // The guarded x and y must stay before the plain ones, or a UiNode would get LocalPosition
        // changed instead of Spot. A name that doesn't suit the node, like fill on a node that is
        // no Picture, matches no case and changes nothing.
        switch (value)
        {
            case "x" when node is UiNode element:
                element.Spot = element.Spot with { X = to };
                break;
            case "y" when node is UiNode element:
                element.Spot = element.Spot with { Y = to };
                break;
            case "x":
                node.LocalPosition = node.LocalPosition with { X = to };
                break;
            case "y":
                node.LocalPosition = node.LocalPosition with { Y = to };
                break;
            case "z":
                node.LocalPosition = node.LocalPosition with { Z = to };
                break;
            case "scale":
                node.LocalScale = new Vector3(to);
                break;
            case "scalex":
                node.LocalScale = node.LocalScale with { X = to };
                break;
            case "scaley":
                node.LocalScale = node.LocalScale with { Y = to };
                break;
            case "turn":
                node.LocalAngles = node.LocalAngles with { Z = to };
                break;
            case "opacity" when node is UiNode element:
                element.Opacity = to;
                break;
            case "fill" when node is Picture picture:
                picture.Fill = to;
                break;
            case "active":
                node.Active = to > 0;
                break;
        }
    }

    /// <summary>
    /// Scale reads X alone, so an uneven scale shows only its X. Opacity and fill give 1 where the
    /// node has none, and a name not listed gives Active as 1 or 0.
    /// </summary>
    public static float Get(Node node, string value) => value switch
    {
        "x" => (node as UiNode)?.Spot.X ?? node.LocalPosition.X,
        "y" => (node as UiNode)?.Spot.Y ?? node.LocalPosition.Y,
        "z" => node.LocalPosition.Z,
        "scale" or "scalex" => node.LocalScale.X,
        "scaley" => node.LocalScale.Y,
        "turn" => node.LocalAngles.Z,
        "opacity" => (node as UiNode)?.Opacity ?? 1,
        "fill" => (node as Picture)?.Fill ?? 1,
        _ => node.Active ? 1 : 0,
    };

    /// <summary>
    /// The shift is read once, at this call: with Spot.X 10 and LocalPosition.X -90 it is -100, so
    /// a To of 30 becomes a tween to -70. A value without a tween of its own, like active, waits on
    /// an empty tween and changes when Time is over.
    /// </summary>
    public static Tween Move(Node node, TrackPlan track)
    {
        var tween = track.Value switch
        {
            "x" => node.MoveAxis(0, track.To + SpotShift(node).X, track.Time),
            "y" => node.MoveAxis(1, track.To + SpotShift(node).Y, track.Time),
            "z" => node.MoveAxis(2, track.To, track.Time),
            "scale" => node.Scale(track.To, track.Time),
            "scalex" => node.ScaleAxis(0, track.To, track.Time),
            "scaley" => node.ScaleAxis(1, track.To, track.Time),
            "turn" => node.TurnFlat(track.From, track.To, track.Time),
            "opacity" when node is UiNode element => element.Fade(track.To, track.Time),
            "fill" when node is Picture picture => picture.Fill(track.To, track.Time),
            _ => Tweens.Number(0, 1, track.Time, static _ => { }, node).Then(() => Set(node, track.Value, track.To)),
        };
        tween.With(track.Ease);
        return track.Times == 1 ? tween : tween.Repeat(track.Times, track.Loop);
    }

    // Tweens change the local position, which is relative to the parent's pivot instead of the anchors.
    private static Vector2 SpotShift(Node node) =>
        node is UiNode element ? new Vector2(element.LocalPosition.X, element.LocalPosition.Y) - element.Spot : default;
}
