/*
 * Lists four windows, of which only the first brings an opener, calling RingGame.Open with 1.
 */
using Workshop.Play;

namespace Workshop.Tours;

internal sealed class RingStops : Stops
{
    public override IReadOnlyList<Stop> AtHome =>
    [
        new("SpecialLevelUI", static () => RingGame.Open(1)),
        new("SpecialFailUI"),
        new("RingStarUI"),
        new("RingPlayUI"),
    ];
}
