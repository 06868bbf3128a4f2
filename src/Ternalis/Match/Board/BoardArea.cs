using System.Numerics;

namespace Ternalis;

// An area on the ground, in the board's units.
public readonly record struct BoardArea(float Left, float Right, float Near, float Far)
{
    // Distance of the near and far border from the rims. The rows of starting places begin at the borders, so this spreads them evenly in the tray.
    private const float NearShift = 1, FarShift = 2.4f;

    public float Width => Right - Left;
    public float Depth => Far - Near;
    public Vector3 Center => new((Left + Right) / 2, 0, (Near + Far) / 2);

    /// <summary>The area between the edges that <see cref="BoardMessages.Measured"/> sends.</summary>
    public static BoardArea Between(IReadOnlyList<Vector3> edges) => new(edges[0].X, edges[1].X, edges[2].Z, edges[3].Z);

    /// <summary>The area inside the tray's rims.</summary>
    /// <param name="borders">A point on each border of the play area: far, near, left and right.</param>
    public static BoardArea Within(IReadOnlyList<Vector3> borders) =>
        new(borders[2].X, borders[3].X, borders[1].Z - NearShift, borders[0].Z - FarShift);
}
