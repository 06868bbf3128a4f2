namespace Ternalis;

/// <summary>What lies on a level's board, and what of it has to go.</summary>
public sealed class LevelObjects
{
    /// <summary>How many objects there are of each model.</summary>
    public Dictionary<string, int> Counts { get; } = [];

    /// <summary>How many groups of three of each kind have to be cleared.</summary>
    public Dictionary<string, int> Targets { get; } = [];

    /// <param name="steps">For each kind: the model's id, groups of three, groups to clear. A model may come several times.</param>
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

    /// <summary>An object could not be made: asks for no more than can be cleared without it.</summary>
    /// <returns>Whether a group less has to be cleared now.</returns>
    public bool Lose(string model)
    {
        Counts[model]--;
        if (Targets.GetValueOrDefault(model) <= Counts[model] / LevelRules.GroupSize)
            return false;
        Targets[model]--;
        return true;
    }
}
