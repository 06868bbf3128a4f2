
/*
 * Runs one game from a seed and records what happened. Play lets a WildPlayer invent the steps,
 * while Replay takes them from a list; both only hand Tell a function that gives the next step, or
 * null to end. The same seed must be used to repeat a story, since the game's random numbers and
 * its starting day depend on it.
 */
namespace Workshop.Play.Wild;

/// <summary>A wild game until its end or its first fault.</summary>
internal sealed record Story(ulong Seed, IReadOnlyList<Step> Steps, double Seconds, IReadOnlyDictionary<string, int> Tally, Fault? Fault)
{
    public static Story Play(ulong seed, double seconds)
    {
        var player = new WildPlayer(seed);
        return Tell(seed, game => game.Played < seconds ? player.Next(game.Played) : null);
    }

    public static Story Replay(ulong seed, IEnumerable<Step> steps)
    {
        var left = new Queue<Step>(steps);
        return Tell(seed, _ => left.TryDequeue(out var step) ? step : null);
    }

    private static Story Tell(ulong seed, Func<WildGame, Step?> choose)
    {
        var steps = new List<Step>();
        using var game = new WildGame(seed);
        var deeds = new Deeds(game);
        try
        {
            while (choose(game) is { } step)
            {
                // Noted before it is done, so that a step that causes a fault is the last one in
                // the story.
                steps.Add(step);
                deeds.Do(step);
            }
            return new Story(seed, steps, game.Played, game.Tally, null);
        }
        catch (Fault fault)
        {
            return new Story(seed, steps, game.Played, game.Tally, fault);
        }
        catch (Exception error)
        {
            // Other errors become faults with one fixed rule, so Shortening can compare them too.
            return new Story(seed, steps, game.Played, game.Tally, new Fault("Every question has an answer.", $"{error}"));
        }
    }
}
