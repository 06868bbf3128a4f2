using System.Numerics;

namespace Diorama.Drawing.Flat;

// The place is in UI units from the middle of the view; local is the same point in the node's coordinates.
internal readonly record struct FlatPoint(Vector2 Place, Vector2 Local)
{
    public static FlatPoint Between(FlatPoint from, FlatPoint to, float share) =>
        new(Vector2.Lerp(from.Place, to.Place, share), Vector2.Lerp(from.Local, to.Local, share));
}
