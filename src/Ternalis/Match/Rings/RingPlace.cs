/*
 * One toy's place on the board; RingRules passes over it as a target while either flag is set.
 */
using System.Numerics;

namespace Ternalis;

public sealed class RingPlace(Vector3 spot, string kind)
{
    public Vector3 Spot => spot;
    public string Kind => kind;
    public bool IsAwaited { get; internal set; }
    public bool IsRinged { get; internal set; }
}
