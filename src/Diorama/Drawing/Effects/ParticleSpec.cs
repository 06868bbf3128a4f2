using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Effects;

/// <summary>The settings of a particle effect, from its layout file. content/effect/README.md explains them.</summary>
internal sealed record ParticleSpec
{
    /// <summary>Each particle picks one of these at random.</summary>
    public IReadOnlyList<Sprite> Sprites { get; init; } = [];

    /// <summary>Number of particles at the start.</summary>
    public int Burst { get; init; }

    /// <summary>Particles per second.</summary>
    public float Rate { get; init; }

    /// <summary>Minimum and maximum in seconds.</summary>
    public Vector2 Life { get; init; } = Vector2.One;

    /// <summary>Minimum and maximum.</summary>
    public Vector2 Speed { get; init; }

    /// <summary>Angle of the cone around the node's y axis, in degrees.</summary>
    public float Spread { get; init; } = 360;

    /// <summary>Values at equal intervals over a particle's life.</summary>
    public IReadOnlyList<float> Size { get; init; } = [1];

    /// <summary>Random size reduction, as a share of the size.</summary>
    public float Vary { get; init; }

    /// <summary>Values at equal intervals over a particle's life.</summary>
    public IReadOnlyList<Rgba> Color { get; init; } = [new(1, 1, 1)];

    /// <summary>Each particle picks one of these at random.</summary>
    public IReadOnlyList<Rgba> Tints { get; init; } = [new(1, 1, 1)];

    public Vector3 Gravity { get; init; }

    /// <summary>Particles lose speed: after a second e^(-drag) of it is left.</summary>
    public float Drag { get; init; }

    /// <summary>Minimum and maximum in degrees per second.</summary>
    public Vector2 Turn { get; init; }

    /// <summary>Pictures point in the direction of flight instead of a random one.</summary>
    public bool IsAligned { get; init; }

    /// <summary>Pictures start upright instead of at a random angle.</summary>
    public bool IsUpright { get; init; }

    public ParticleShape Shape { get; init; } = new(ParticleShapeKind.Point, default);

    /// <summary>Additive blending.</summary>
    public bool Shines { get; init; }

    /// <summary>Particles stay where they are when the node moves.</summary>
    public bool Trails { get; init; }

    /// <summary>Seconds before the first particle.</summary>
    public float Delay { get; init; }

    /// <summary>For how many seconds particles are sent out.</summary>
    public float Length { get; init; } = 1;

    public bool Loops { get; init; }

    public float TotalLength => Loops ? -1 : Delay + (Rate > 0 ? Length : 0) + Life.Y;
}
