namespace Ternalis;

public sealed class LevelObjects
{
    public Dictionary<string, int> Counts { get; } = []; // toys by model
    public Dictionary<string, int> Targets { get; } = []; // groups of three to clear, by kind

    // Each step: the model's id, its groups of three, and the groups to clear. Models may appear several times.
    public void AddKinds(IEnumerable<int[]> steps, Func<int, string> nameOf)
    {
        foreach (var step in steps)
        {
            var name = nameOf(step[0]);
            Add(name, step[1] * LevelRules.GroupSize);
            if (step[2] > 0)
                Targets[name] = Targets.GetValueOrDefault(name) + step[2];
        }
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
