using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Effects;

/// <summary>What an effect sends out, as the layout file says. content/effect/README.md explains it to those who make effects.</summary>
internal sealed record ParticleSpec
{
    /// <summary>Each particle takes one of them.</summary>
    public IReadOnlyList<Sprite> Sprites { get; init; } = [];

    /// <summary>Sent out at once.</summary>
    public int Burst { get; init; }

    /// <summary>Sent out every second while it lasts.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds, from and to: each particle draws its own.</summary>
    public Vector2 Life { get; init; } = Vector2.One;

    /// <summary>From and to.</summary>
    public Vector2 Speed { get; init; }

    /// <summary>Degrees of the cone around the node's y axis.</summary>
    public float Spread { get; init; } = 360;

    /// <summary>In equal steps over a particle's life.</summary>
    public IReadOnlyList<float> Size { get; init; } = [1];

    /// <summary>The share by which some are smaller than others.</summary>
    public float Vary { get; init; }

    /// <summary>In equal steps over a particle's life.</summary>
    public IReadOnlyList<Rgba> Color { get; init; } = [new(1, 1, 1)];

    /// <summary>Each particle takes one of them for life.</summary>
    public IReadOnlyList<Rgba> Tints { get; init; } = [new(1, 1, 1)];

    public Vector3 Gravity { get; init; }

    /// <summary>How fast they lose their speed: after a second e^(-drag) of it is left.</summary>
    public float Drag { get; init; }

    /// <summary>Degrees a second, from and to.</summary>
    public Vector2 Turn { get; init; }

    /// <summary>Pictures point where they fly, instead of any way.</summary>
    public bool IsAligned { get; init; }

    /// <summary>Pictures begin upright, instead of any way.</summary>
    public bool IsUpright { get; init; }

    public ParticleShape Shape { get; init; } = new(ParticleShapeKind.Point, default);

    /// <summary>Adds its light to what lies below.</summary>
    public bool Shines { get; init; }

    /// <summary>What has been sent out stays where it is when the node moves on.</summary>
    public bool Trails { get; init; }

    /// <summary>Seconds before the first particle.</summary>
    public float Delay { get; init; }

    /// <summary>For how many seconds it sends out particles.</summary>
    public float Length { get; init; } = 1;

    public bool Loops { get; init; }

    public float TotalLength => Loops ? -1 : Delay + (Rate > 0 ? Length : 0) + Life.Y;
}
