namespace Ternalis;

public sealed class LevelObjects
{
    public Dictionary<string, int> Counts { get; } = []; // toys by model
    public Dictionary<string, int> Targets { get; } = []; // groups of three to clear, by kind

    public void AddKind(string name, int groups, int wanted)
    {
        Add(name, groups * LevelRules.GroupSize);
        if (wanted > 0)
            Targets[name] = Targets.GetValueOrDefault(name) + wanted;
    }

    public void AddCubes(IEnumerable<int> props, IEnumerable<int> counts)
    {
        foreach (var (prop, count) in props.Zip(counts))
            Add($"PropCube/{prop}", count);
    }

    public void Add(string model, int count)
    {
        if (count > 0)
            Counts[model] = Counts.GetValueOrDefault(model) + count;
    }

    /// <summary>Removes a toy that couldn't be created. True if the target was lowered, because it can't be reached without it.</summary>
    public bool Lose(string model)
    {
        Counts[model]--;
        if (Targets.GetValueOrDefault(model) <= Counts[model] / LevelRules.GroupSize)
            return false;
        Targets[model]--;
        return true;
    }
}
