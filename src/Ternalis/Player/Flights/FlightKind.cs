namespace Ternalis;

internal enum FlightKind
{
    /// <summary>They spring apart before they fly.</summary>
    Burst,
    Straight,
}
