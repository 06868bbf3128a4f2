using System.Numerics;

namespace Diorama.Scenes;

/// <summary>Converts between rotations and angles in degrees: about z, then x, then y, all in the parent's axes.</summary>
public static class Turning
{
    private const float Degree = MathF.PI / 180;

    public static Quaternion FromAngles(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * Degree, angles.X * Degree, angles.Z * Degree);

    public static Vector3 ToAngles(Quaternion q) // 0 to 360
    {
        var sine = 2 * (q.W * q.X - q.Y * q.Z);
        // Straight up or down, rotations about y and z are the same, so everything is assigned to y.
        var isSteep = MathF.Abs(sine) > 0.99999f;
        var x = isSteep ? MathF.CopySign(MathF.PI / 2, sine) : MathF.Asin(sine);
        var y = isSteep
            ? MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z))
            : MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y));
        var z = isSteep ? 0 : MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        return new Vector3(Positive(x), Positive(y), Positive(z));
    }

    private static float Positive(float radians)
    {
        var degrees = radians / Degree;
        if (degrees < 0)
            degrees += 360;
        return degrees > 359.999f ? 0 : degrees;
    }
}
