using System.Numerics;

namespace Ternalis;

public sealed class RingPlace(Vector3 spot, string kind)
{
    public Vector3 Spot => spot;

    public string Kind => kind;

    /// <summary>True if a ring in the air is going to hit it.</summary>
    public bool IsAwaited { get; internal set; }

    /// <summary>True once a ring has hit it.</summary>
    public bool IsRinged { get; internal set; }
}
