using Diorama;

namespace Workshop.Play;

/// <summary>Taps the first thing that looks right: what matches something in the row, else what is wanted. It never plans and uses no props.</summary>
internal sealed class HastyHand : Hand
{
    private const float LookTime = 0.7f;

    /// <summary>Of all that shows it takes in so much at a glance.</summary>
    private const int Glance = 12;

    public override Move Choose(List<Sight> seen)
    {
        Rng.Game.Shuffle(seen);
        var noticed = seen.Take(Glance).ToList();
        var best = noticed.MaxBy(sight => 2 * InRow(sight.Kind) + (IsWanted(sight.Kind) ? 1 : 0));
        return new Move(Around(LookTime), best);
    }
}
