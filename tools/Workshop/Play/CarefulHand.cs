using Ternalis;

namespace Workshop.Play;

/// <summary>Looks for three objects of a wanted kind before it taps the first, and keeps places free in the row.</summary>
internal sealed class CarefulHand : Hand
{
    private const int Narrow = 2;

    // With this many free places a pair may wait for its third object.
    private const int Roomy = 4;

    // Set when no wanted object was visible lately: this kind is removed to uncover others.
    private string? _obstacle;

    protected override float DecisionTime => 0.5f;
    protected override float RowChecks => 0.95f;
    protected override float Scatter => 0.1f;

    protected override IEnumerable<Sight> Decide(int searches)
    {
        if (Known.FirstOrDefault(IsGift) is { } gift)
            return [gift];

        var kinds = Known.GroupBy(sight => sight.Kind).ToList();
        if (searches > 0)
            _obstacle ??= kinds.MaxBy(kind => kind.Count())?.Key;
        if ((Finish(kinds, searches == 0 ? 1 : 0) ?? Begin(kinds)) is { } found)
        {
            if (IsWanted(found) || found == _obstacle)
                _obstacle = null;
            return Complete(found);
        }
        return searches > 1 && Dig(kinds) is { } other ? Complete(other).Take(1) : [];
    }

    protected override bool IsLookedFor(Sight sight) => sight.Kind == _obstacle || base.IsLookedFor(sight);

    // A kind that can be completed with the known objects. The spare places are for mistakes.
    private string? Finish(List<IGrouping<string, Sight>> kinds, int spare) => Best(kinds
        .Where(kind => _obstacle != null || IsWanted(kind.Key) || InRow(kind.Key) > 0)
        .Where(kind => LevelRules.GroupSize - InRow(kind.Key) is var missing && missing <= kind.Count() && (missing == 1 || missing + spare <= FreePlaces)));

    // A wanted pair, if there is enough space in the row.
    private string? Begin(List<IGrouping<string, Sight>> kinds) =>
        Best(kinds.Where(kind => FreePlaces >= Roomy && IsWanted(kind.Key) && InRow(kind.Key) + kind.Count() >= 2));

    // A single object that may help: one of a kind in the row, a wanted one, or one from the top.
    private string? Dig(List<IGrouping<string, Sight>> kinds) => Best(kinds.Where(kind => FreePlaces > Narrow || InRow(kind.Key) > 0)) ?? Best(kinds);

    private string? Best(IEnumerable<IGrouping<string, Sight>> kinds) =>
        kinds.MaxBy(kind => 4 * InRow(kind.Key) + (IsWanted(kind.Key) ? 2 : 0) + kind.Max(sight => sight.Share))?.Key;
}
