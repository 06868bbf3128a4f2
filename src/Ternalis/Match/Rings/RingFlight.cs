/*
 * Describes a thrown ring's path under constant gravity, with the floor at height zero.
 */
using System.Numerics;

namespace Ternalis;

public readonly record struct RingFlight(Vector3 Start, Vector3 Velocity, Vector3 Gravity)
{
    public float LandingTime // seconds until the ring reaches the floor
    {
        get
        {
            // Solves height = 0 for time. With downward gravity, second is the later root: from
            // height 3.5, speed 0 and gravity -20, the roots are about -0.59 and 0.59, so second
            // is returned.
            var (speed, gravity) = (Velocity.Y, Gravity.Y);
            var root = MathF.Sqrt(speed * speed - 2 * gravity * Start.Y);
            var (first, second) = ((root - speed) / gravity, (-speed - root) / gravity);
            return first > 0 || second <= 0 ? first : second;
        }
    }

    public Vector3 Landing => At(LandingTime);

    // The speed away from the player determines the length of the flight.
    public static RingFlight To(Vector3 place, Vector3 start, float speed, Vector3 gravity)
    {
        // Divides by speed, so it must not be zero, and place must lie ahead of start.
        var time = (place.Z - start.Z) / speed;
        return new RingFlight(start, (place - start) / time - gravity * time / 2, gravity);
    }

    public Vector3 At(float seconds) => Start + Velocity * seconds + Gravity * (seconds * seconds / 2);

    public Vector3 VelocityAt(float seconds) => Velocity + Gravity * seconds;
}
