namespace Ternalis;

internal enum FlightKind
{
    Burst, // objects spread out before they fly
    Straight,
}
