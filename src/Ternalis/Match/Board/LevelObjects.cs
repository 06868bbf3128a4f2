namespace Ternalis;

/// <summary>The toys of a level, and how many of them must be cleared.</summary>
public sealed class LevelObjects
{
    /// <summary>Number of toys by model.</summary>
    public Dictionary<string, int> Counts { get; } = [];

    /// <summary>Number of groups of three to clear, by kind.</summary>
    public Dictionary<string, int> Targets { get; } = [];

    /// <param name="steps">Each entry: the model's id, its groups of three, and the groups to clear. Models may appear several times.</param>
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

    /// <summary>Removes a toy that couldn't be created, and lowers the target if it can't be reached without it.</summary>
    /// <returns>True if the target has changed.</returns>
    public bool Lose(string model)
    {
        Counts[model]--;
        if (Targets.GetValueOrDefault(model) <= Counts[model] / LevelRules.GroupSize)
            return false;
        Targets[model]--;
        return true;
    }
}
