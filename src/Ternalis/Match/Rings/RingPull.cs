using System.Numerics;

namespace Ternalis;

public static class RingPull
{
    private const float Strength = 0.05f;

    private static readonly Vector3 Bias = new(0, -10, 0); // so that a throw goes down without dragging
    private static readonly Vector3 Lowest = new(-50, -20, -50);
    private static readonly Vector3 Highest = new(50);

    // The pull in UI units, at a width of 1080, and the speed away from the player.
    public static Vector3 ToVelocity(Vector2 pull, float speed) =>
        Vector3.Clamp(new Vector3(pull * Strength, speed) + Bias, Lowest, Highest);

    public static Vector2 For(Vector3 velocity)
    {
        var pull = (velocity - Bias) / Strength;
        return new Vector2(pull.X, pull.Y);
    }
}
