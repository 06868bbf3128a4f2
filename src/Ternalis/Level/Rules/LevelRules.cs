namespace Ternalis;

/// <summary>
/// The rules of one attempt at a level: targets, time and rewards. They don't know the board or any window. <see cref="GameControl"/> reports events to
/// them and acts on the results.
/// </summary>
/// <param name="seconds">Length of the level.</param>
/// <param name="isTimed">False: no time limit.</param>
/// <param name="hasLightning">True if a lightning has just been earned.</param>
public sealed class LevelRules(SettingConfig settings, int seconds = 0, bool isTimed = false, bool hasLightning = false)
{
    /// <summary>Number of equal toys cleared together.</summary>
    public const int GroupSize = 3;

    /// <summary>Number of groups still needed, by kind.</summary>
    public Dictionary<string, int> Targets { get; } = [];

    public LevelClock Clock { get; } = new(seconds, isTimed);

    public ComboChain Combo { get; } = new(settings);

    public LightningLoad Lightning { get; } = new(settings, hasLightning);

    /// <param name="groups">Number of groups by kind.</param>
    public void SetTargets(IEnumerable<KeyValuePair<string, int>> groups)
    {
        Targets.Clear();
        foreach (var (kind, count) in groups)
            Targets[kind] = count;
    }

    /// <summary>Asks for a group less of a kind that lacks toys.</summary>
    public void LowerTarget(string kind) => Targets[kind]--;

    /// <summary>Counts a cleared group, whether its kind is needed or not.</summary>
    public Outcome Clear(string kind)
    {
        if (Targets.TryGetValue(kind, out var groups))
            Targets[kind] = groups - 1;
        return Targets.Values.All(left => left <= 0) ? Outcome.Won : Outcome.None;
    }

    /// <summary>Predicts what happens when a toy enters the slot row.</summary>
    /// <param name="isOrdinary">False for cubes and collectible objects, which disappear by themselves.</param>
    /// <param name="alike">Number of equal toys already in the row.</param>
    public static Arrival Foresee(bool isOrdinary, int alike, int freePlaces) =>
        !isOrdinary || alike + 1 >= GroupSize ? Arrival.Clears : freePlaces <= 1 ? Arrival.FillsRow : Arrival.Stays;

    /// <param name="isPlaying">False if the level is paused or over. Only combos and bonus time continue then.</param>
    public Outcome Tick(float seconds, bool isPlaying)
    {
        var outcome = Combo.Tick(seconds) ? Outcome.ComboOver : Outcome.None;
        Clock.Carry(seconds);
        if (!isPlaying)
            return outcome;
        Lightning.Tick(seconds);
        return Clock.Tick(seconds) ? outcome | Outcome.TimeUp : outcome;
    }
}
