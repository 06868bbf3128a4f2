namespace Ternalis;

/// <summary>The rules of one attempt at a level: targets, time and rewards. They don't know the board or any window.</summary>
public sealed class LevelRules(SettingConfig settings, int seconds = 0, bool isTimed = false, bool hasLightning = false)
{
    public const int GroupSize = 3; // equal toys cleared together

    public Dictionary<string, int> Targets { get; } = []; // groups still needed, by kind
    public LevelClock Clock { get; } = new(seconds, isTimed);
    public ComboChain Combo { get; } = new(settings);
    public LightningLoad Lightning { get; } = new(settings, hasLightning);

    public void SetTargets(IEnumerable<KeyValuePair<string, int>> groups)
    {
        Targets.Clear();
        foreach (var (kind, count) in groups)
            Targets[kind] = count;
    }

    public void LowerTarget(string kind) => Targets[kind]--; // a kind that lacks toys needs a group less

    public Outcome Clear(string kind)
    {
        if (Targets.TryGetValue(kind, out var groups) && groups > 0)
            Targets[kind] = groups - 1;
        return Targets.Values.All(left => left <= 0) ? Outcome.Won : Outcome.None;
    }

    // Cubes and collectible objects aren't ordinary: they disappear by themselves. Alike is the number of equal toys already in the row.
    public static Arrival Foresee(bool isOrdinary, int alike, int freePlaces) =>
        !isOrdinary || alike + 1 >= GroupSize ? Arrival.Clears : freePlaces <= 1 ? Arrival.FillsRow : Arrival.Stays;

    public Outcome Tick(float seconds, bool isPlaying) // while not playing, only combos and bonus time continue
    {
        var outcome = Combo.Tick(seconds) ? Outcome.ComboOver : Outcome.None;
        Clock.Carry(seconds);
        if (!isPlaying)
            return outcome;
        Lightning.Tick(seconds);
        return Clock.Tick(seconds) ? outcome | Outcome.TimeUp : outcome;
    }
}
