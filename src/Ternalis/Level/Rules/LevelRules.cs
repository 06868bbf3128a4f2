namespace Ternalis;

/// <summary>
/// The rules of one attempt at a level: what has to be cleared, in which time, and what is earned on the way. They know neither the board nor a window.
/// <see cref="GameControl"/> tells them what happens and does what follows; board and windows show how things stand.
/// </summary>
/// <param name="seconds">That the level lasts.</param>
/// <param name="isTimed">False: the player has all the time in the world.</param>
/// <param name="hasLightning">One was earned shortly before.</param>
public sealed class LevelRules(SettingConfig settings, int seconds = 0, bool isTimed = false, bool hasLightning = false)
{
    /// <summary>So many alike are cleared together.</summary>
    public const int GroupSize = 3;

    /// <summary>Groups of each kind that are still wanted.</summary>
    public Dictionary<string, int> Targets { get; } = [];

    public LevelClock Clock { get; } = new(seconds, isTimed);

    public ComboChain Combo { get; } = new(settings);

    public LightningLoad Lightning { get; } = new(settings, hasLightning);

    /// <param name="groups">By kind.</param>
    public void SetTargets(IEnumerable<KeyValuePair<string, int>> groups)
    {
        Targets.Clear();
        foreach (var (kind, count) in groups)
            Targets[kind] = count;
    }

    /// <summary>A group of a kind has been cleared, wanted or not.</summary>
    public Outcome Clear(string kind)
    {
        if (Targets.TryGetValue(kind, out var groups))
            Targets[kind] = groups - 1;
        return Targets.Values.All(left => left <= 0) ? Outcome.Won : Outcome.None;
    }

    /// <summary>What an object will do that comes into the row.</summary>
    /// <param name="isOrdinary">Cubes and finds go by themselves.</param>
    /// <param name="alike">So many of its kind lie there already.</param>
    public static Arrival Foresee(bool isOrdinary, int alike, int freePlaces) =>
        !isOrdinary || alike + 1 >= GroupSize ? Arrival.Clears : freePlaces <= 1 ? Arrival.FillsRow : Arrival.Stays;

    /// <param name="isPlaying">Else the level is held, or over: only a chain of combos runs on, and time that was given arrives.</param>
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
