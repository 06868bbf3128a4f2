using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Effects;

/// <summary>The settings of a particle effect, from its layout file. content/effect/README.md explains them.</summary>
internal sealed record ParticleSpec
{
    public IReadOnlyList<Sprite> Sprites { get; init; } = []; // each particle picks one at random
    public int Burst { get; init; } // particles at the start
    public float Rate { get; init; } // particles per second
    public Vector2 Life { get; init; } = Vector2.One; // least and most, in seconds
    public Vector2 Speed { get; init; } // least and most
    public float Spread { get; init; } = 360; // angle of the cone around the node's y axis, in degrees
    public IReadOnlyList<float> Size { get; init; } = [1]; // at equal intervals over a particle's life
    public float Vary { get; init; } // random reduction, as a share of the size
    public IReadOnlyList<Rgba> Color { get; init; } = [new(1, 1, 1)]; // at equal intervals over a particle's life
    public IReadOnlyList<Rgba> Tints { get; init; } = [new(1, 1, 1)]; // each particle picks one at random
    public Vector3 Gravity { get; init; }
    public float Drag { get; init; } // after a second, e^-drag of the speed is left
    public Vector2 Turn { get; init; } // least and most, in degrees per second
    public bool IsAligned { get; init; } // pictures point in the direction of flight
    public bool IsUpright { get; init; } // pictures start upright instead of at a random angle
    public ParticleShape Shape { get; init; } = new(ParticleShapeKind.Point, default);
    public bool Shines { get; init; } // additive blending
    public bool Trails { get; init; } // particles stay where they are when the node moves
    public float Delay { get; init; } // seconds before the first particle
    public float Length { get; init; } = 1; // for how many seconds particles are sent out
    public bool Loops { get; init; }

    public float TotalLength => Loops ? -1 : Delay + (Rate > 0 ? Length : 0) + Life.Y;
}
