using System.Numerics;

namespace Ternalis;

/// <summary>A place on the board, and the toy that stood there at first.</summary>
public sealed class RingPlace(Vector3 spot, string kind)
{
    public Vector3 Spot => spot;

    public string Kind => kind;

    /// <summary>A ring that is in the air will fall over it.</summary>
    public bool IsAwaited { get; internal set; }

    /// <summary>A ring lies around it: it counts no more.</summary>
    public bool IsRinged { get; internal set; }
}
