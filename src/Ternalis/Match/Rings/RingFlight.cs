using System.Numerics;

namespace Ternalis;

/// <summary>The path of a thrown ring down to the floor, without any obstacles.</summary>
public readonly record struct RingFlight(Vector3 Start, Vector3 Velocity, Vector3 Gravity)
{
    /// <summary>Seconds until the ring reaches the floor.</summary>
    public float LandingTime
    {
        get
        {
            var (speed, gravity) = (Velocity.Y, Gravity.Y);
            var root = MathF.Sqrt(speed * speed - 2 * gravity * Start.Y);
            var (first, second) = ((root - speed) / gravity, (-speed - root) / gravity);
            return first > 0 || second <= 0 ? first : second;
        }
    }

    public Vector3 Landing => At(LandingTime);

    /// <summary>Calculates the throw that lands at this place on the floor.</summary>
    /// <param name="speed">Speed away from the player. It determines the length of the flight.</param>
    public static RingFlight To(Vector3 place, Vector3 start, float speed, Vector3 gravity)
    {
        var time = (place.Z - start.Z) / speed;
        return new RingFlight(start, (place - start) / time - gravity * time / 2, gravity);
    }

    public Vector3 At(float seconds) => Start + Velocity * seconds + Gravity * (seconds * seconds / 2);

    public Vector3 VelocityAt(float seconds) => Velocity + Gravity * seconds;
}
