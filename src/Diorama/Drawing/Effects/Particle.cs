using System.Numerics;

namespace Diorama.Drawing.Effects;

// Places are local to the effect's node, or in world space with ParticleSpec.Trails.
internal struct Particle
{
    public Vector3 Place, Speed;
    public float Age, Life;

    public float Angle, Turn; // in radians, counter-clockwise
    public float Scale;
    public int Sprite, Tint;
}
