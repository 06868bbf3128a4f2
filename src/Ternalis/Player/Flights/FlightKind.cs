namespace Ternalis;

internal enum FlightKind
{
    /// <summary>Objects spread out before they fly.</summary>
    Burst,
    Straight,
}
