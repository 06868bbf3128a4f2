/*
 * A rectangle stored as one corner and its size.
 */
using System.Numerics;

namespace Diorama;

public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    /// <summary>
    /// The far edges are outside, so neighbours share no point; a negative size contains nothing.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < X + Width && point.Y < Y + Height;
}
