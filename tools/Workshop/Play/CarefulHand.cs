using Ternalis;

namespace Workshop.Play;

/// <summary>
/// Looks for three of a wanted kind before it taps the first, and keeps room in the row. When nothing wanted shows, it clears what lies on top.
/// In need it uses a prop or two.
/// </summary>
internal sealed class CarefulHand : Hand
{
    private const int Narrow = 2;

    /// <summary>With so many free places a pair may wait for its third.</summary>
    private const int Roomy = 4;

    /// <summary>What a player can afford in each level.</summary>
    private const int MostProps = 2;

    private int _props;

    /// <summary>Nothing wanted was to be seen lately.</summary>
    private bool _isDigging;

    protected override float DecisionTime => 0.35f;

    protected override Move? Decide(int searches)
    {
        if (Known.FirstOrDefault(IsGift) is { } gift)
            return new Move(Tap: gift);

        _isDigging |= searches > 0;
        var kinds = Known.GroupBy(sight => sight.Kind).ToList();
        if ((Finish(kinds) ?? Begin(kinds)) is { } move)
        {
            _isDigging &= !IsWanted(move.Tap!.Kind);
            return move;
        }
        return searches == 0 ? null : Help() ?? (searches == 1 ? null : Dig(kinds));
    }

    /// <summary>A kind of which enough has been found.</summary>
    private Move? Finish(List<IGrouping<string, Sight>> kinds) => Take(kinds
        .Where(kind => _isDigging || IsWanted(kind.Key) || InRow(kind.Key) > 0)
        .Where(kind => 3 - InRow(kind.Key) is var missing && missing <= kind.Count() && missing <= FreePlaces));

    /// <summary>A wanted pair, as long as there is room.</summary>
    private static Move? Begin(List<IGrouping<string, Sight>> kinds) =>
        Take(kinds.Where(kind => FreePlaces >= Roomy && IsWanted(kind.Key) && InRow(kind.Key) + kind.Count() >= 2));

    /// <summary>A single object that may lead on: one of a kind in the row, a wanted one, or what lies on top.</summary>
    private static Move? Dig(List<IGrouping<string, Sight>> kinds) => Take(kinds.Where(kind => FreePlaces > Narrow || InRow(kind.Key) > 0)) ?? Take(kinds);

    private static Move? Take(IEnumerable<IGrouping<string, Sight>> kinds) =>
        kinds.MaxBy(kind => 4 * InRow(kind.Key) + (IsWanted(kind.Key) ? 2 : 0) + kind.Max(sight => sight.Share)) is { } best
            ? new Move(Tap: best.MaxBy(sight => sight.Share))
            : null;

    private Move? Help()
    {
        if (_props == MostProps || FreePlaces > Narrow)
            return null;
        foreach (var prop in (PropType[])[PropType.NOTICE, PropType.BACK, PropType.Fan])
            if (CanUse(prop))
            {
                _props++;
                return new Move(Prop: prop);
            }
        return null;
    }
}
