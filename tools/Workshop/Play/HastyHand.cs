namespace Workshop.Play;

/// <summary>
/// Taps the first thing that looks right: what lies in the row already, else what is wanted. Only a row that fills up makes it look again.
/// It never plans and uses no props.
/// </summary>
internal sealed class HastyHand : Hand
{
    /// <summary>So few free places worry anybody.</summary>
    private const int Narrow = 3;

    protected override float DecisionTime => 0.1f;

    protected override Move? Decide(int searches)
    {
        var isWorried = FreePlaces <= Narrow && searches < 2;
        var right = Known.Where(sight => IsGift(sight) || InRow(sight.Kind) > 0 || !isWorried && IsWanted(sight.Kind) || searches > 2);
        return right.MaxBy(sight => 2 * InRow(sight.Kind) + (IsWanted(sight.Kind) ? 1 : 0)) is { } best ? new Move(Tap: best) : null;
    }
}
