using System.Numerics;

namespace Diorama.Drawing.Effects;

// Particles start in this area around the node. For round shapes, the size's X is the radius.
internal readonly record struct ParticleShape(ParticleShapeKind Kind, Vector3 Size)
{
    public Vector3 Pick(Random random, bool isFlat) => Kind switch // flat: only in the plane of the screen
    {
        ParticleShapeKind.Ball => Way(random, isFlat) * Size.X * MathF.Sqrt(random.NextSingle()),
        ParticleShapeKind.Ring => Way(random, isFlat) * Size.X,
        ParticleShapeKind.Box => new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, isFlat ? 0 : random.NextSingle() - 0.5f) * Size,
        _ => Vector3.Zero,
    };

    public static Vector3 Way(Random random, bool isFlat)
    {
        // Evenly distributed heights give evenly distributed directions.
        var z = isFlat ? 0 : random.NextSingle() * 2 - 1;
        var (x, y) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector3(new Vector2(x, y) * MathF.Sqrt(1 - z * z), z);
    }
}
