using System.Numerics;

namespace Diorama.Drawing.Effects;

/// <summary>One of many. Measures are those of its effect's node, or of the world when it trails.</summary>
internal struct Particle
{
    public Vector3 Place, Speed;
    public float Age, Life;

    /// <summary>In radians, counter-clockwise.</summary>
    public float Angle, Turn;

    public float Scale;
    public int Sprite, Tint;
}
