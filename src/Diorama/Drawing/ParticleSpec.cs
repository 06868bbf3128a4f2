using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing;

/// <summary>What an effect sends out, as the layout file says.</summary>
internal sealed record ParticleSpec
{
    public Sprite? Sprite { get; init; }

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

    /// <summary>When born and when gone.</summary>
    public Vector2 Size { get; init; } = Vector2.One;

    public Rgba Color { get; init; } = new(1, 1, 1);
    public Rgba ColorAtEnd { get; init; } = new(1, 1, 1);
    public Vector3 Gravity { get; init; }

    /// <summary>For how many seconds it sends out particles.</summary>
    public float Length { get; init; } = 1;

    public bool Loops { get; init; }
}
