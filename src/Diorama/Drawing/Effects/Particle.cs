using System.Numerics;

namespace Diorama.Drawing.Effects;

/// <summary>Coordinates are local to the effect's node, or in world space with <see cref="ParticleSpec.Trails"/>.</summary>
internal struct Particle
{
    public Vector3 Place, Speed;
    public float Age, Life;

    /// <summary>In radians, counter-clockwise.</summary>
    public float Angle, Turn;

    public float Scale;
    public int Sprite, Tint;
}
