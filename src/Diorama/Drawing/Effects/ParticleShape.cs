using System.Numerics;

namespace Diorama.Drawing.Effects;

/// <summary>The area around the node in which particles start. For round shapes, <see cref="Size"/>.X is the radius.</summary>
internal readonly record struct ParticleShape(ParticleShapeKind Kind, Vector3 Size)
{
    /// <param name="isFlat">Only in the plane of the screen.</param>
    public Vector3 Pick(Random random, bool isFlat) => Kind switch
    {
        ParticleShapeKind.Ball => Way(random, isFlat) * Size.X * MathF.Sqrt(random.NextSingle()),
        ParticleShapeKind.Ring => Way(random, isFlat) * Size.X,
        ParticleShapeKind.Box => new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, isFlat ? 0 : random.NextSingle() - 0.5f) * Size,
        _ => Vector3.Zero,
    };

    /// <summary>A uniformly distributed random direction.</summary>
    public static Vector3 Way(Random random, bool isFlat)
    {
        var z = isFlat ? 0 : random.NextSingle() * 2 - 1;
        var (x, y) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector3(new Vector2(x, y) * MathF.Sqrt(1 - z * z), z);
    }
}
