namespace Workshop.Play;

/// <summary>Taps the first suitable object, and looks more carefully only when the row is nearly full.</summary>
internal sealed class HastyHand : Hand
{
    // With this few free places, every player becomes careful.
    private const int Narrow = 3;

    protected override float DecisionTime => 0.2f;
    protected override float RowChecks => 0.9f;
    protected override float Scatter => 0.15f;

    protected override IEnumerable<Sight> Decide(int searches)
    {
        var isWorried = FreePlaces <= Narrow && searches < 2;
        var best = Known.Where(sight => IsGift(sight) || InRow(sight.Kind) > 0 || !isWorried && IsWanted(sight.Kind) || searches > 2)
            .MaxBy(sight => 2 * InRow(sight.Kind) + (IsWanted(sight.Kind) ? 1 : 0));
        return best == null ? [] : Complete(best.Kind);
    }
}
