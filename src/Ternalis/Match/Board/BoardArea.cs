using System.Numerics;

namespace Ternalis;

/// <summary>The inside of the tray, between its rims.</summary>
public readonly record struct BoardArea(float Left, float Right, float Near, float Far)
{
    /// <summary>
    /// The near and the far border lie a little further away than the rims. So the rows in which objects are born,
    /// which begin at the borders, fill the tray evenly.
    /// </summary>
    private const float NearShift = 1, FarShift = 2.4f;

    public float Width => Right - Left;
    public float Depth => Far - Near;
    public Vector3 Center => new((Left + Right) / 2, 0, (Near + Far) / 2);

    /// <param name="borders">Points on the far, the near, the left and the right border of the play area.</param>
    public static BoardArea Within(IReadOnlyList<Vector3> borders) =>
        new(borders[2].X, borders[3].X, borders[1].Z - NearShift, borders[0].Z - FarShift);
}
