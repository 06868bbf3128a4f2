/*
 * Copies a prepared corner for each point and sets its place and its offset from the middle.
 */
using System.Numerics;

namespace Diorama.Drawing.Flat;

internal readonly struct PanelPen(PanelCorner corner, Vector2 middle) : IPen<PanelCorner>
{
    public PanelCorner At(FlatPoint point)
    {
        var result = corner;
        result.Place = point.Place;
        result.Local = point.Local - middle;
        return result;
    }
}
