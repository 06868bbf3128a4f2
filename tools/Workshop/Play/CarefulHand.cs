using Ternalis;

namespace Workshop.Play;

/// <summary>
/// Begins a three only when it sees how to finish it, takes wanted kinds first, and clears what lies on top when nothing wanted shows.
/// When the row gets narrow it uses props.
/// </summary>
internal sealed class CarefulHand : Hand
{
    private const float LookTime = 0.7f;

    /// <summary>Looking for a kind takes longer the more there is to see.</summary>
    private const float SearchTime = 0.025f;

    /// <summary>The next one of a three has been seen already.</summary>
    private const float FollowTime = 0.6f;

    private string _kind = "";

    public override Move Choose(List<Sight> seen)
    {
        var kinds = seen.GroupBy(sight => sight.Kind).Where(kind => InRow(kind.Key) + kind.Count() >= 3).ToList();
        var affordable = kinds.Where(kind => 3 - InRow(kind.Key) <= FreePlaces).ToList();
        var best = affordable.OrderByDescending(Worth).FirstOrDefault();
        if (best is not null)
            return Tap(best.MaxBy(sight => sight.Size)!, seen.Count);

        foreach (var prop in (PropType[])[PropType.NOTICE, PropType.Fan, PropType.BACK])
            if (CanUse(prop) && (prop != PropType.BACK || FreePlaces <= 2))
                return new Move(Around(1), Prop: prop);

        // Nothing can be finished now: something has to be uncovered.
        var next = seen.MaxBy(sight => 4 * InRow(sight.Kind) + (IsWanted(sight.Kind) ? 2 : 0) + sight.Size / 100f);
        return next is null ? new Move(Around(1)) : Tap(next, seen.Count);
    }

    /// <summary>What is begun is finished first.</summary>
    private int Worth(IGrouping<string, Sight> kind) =>
        (kind.Key == _kind ? 8 : 0) + (IsWanted(kind.Key) ? 4 : 0) + InRow(kind.Key);

    private Move Tap(Sight sight, int seen)
    {
        var isNew = sight.Kind != _kind;
        _kind = sight.Kind;
        return new Move(Around(isNew ? LookTime + SearchTime * seen : FollowTime), sight);
    }
}
