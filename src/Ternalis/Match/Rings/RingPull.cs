using System.Numerics;

namespace Ternalis;

/// <summary>Turns the way of a finger into the speed of a throw.</summary>
public static class RingPull
{
    private const float Strength = 0.05f;

    /// <summary>A throw is aimed so low without a pull.</summary>
    private static readonly Vector3 Bias = new(0, -10, 0);

    private static readonly Vector3 Lowest = new(-50, -20, -50);
    private static readonly Vector3 Highest = new(50);

    /// <param name="pull">In units of the interface, 1080 across.</param>
    /// <param name="speed">Away from the player.</param>
    public static Vector3 ToVelocity(Vector2 pull, float speed) =>
        Vector3.Clamp(new Vector3(pull * Strength, speed) + Bias, Lowest, Highest);

    /// <summary>The pull that leads to a throw.</summary>
    public static Vector2 For(Vector3 velocity)
    {
        var pull = (velocity - Bias) / Strength;
        return new Vector2(pull.X, pull.Y);
    }
}
