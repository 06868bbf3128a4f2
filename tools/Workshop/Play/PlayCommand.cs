/*
 * Defines the "play" command and sends a call to one of four ways of playing: worker, wild, rings
 * or bots. For the bots it builds a plan of games, has Players run them in other processes, and
 * then prints one line of figures per hand. A fault in one of these games makes the exit code 1,
 * while lost games leave it alone.
 */
using System.CommandLine;
using System.Globalization;
using Workshop.Play.Wild;

namespace Workshop.Play;

internal static class PlayCommand
{
    public static Command Create()
    {
        var level = Number("--level", 1, "The level to play.");
        var seed = Number("--seed", 1, "The first seed. The same seeds give the same games.");
        // Nullable and without a default, so that each way of playing can put in its own number: 1
        // for wild, 10 for rings and bots.
        var games = new Option<int?>("--games") { Description = "Number of games, each with the next seed. Usually 10, with --wild 1." };
        var processes = Number("--processes", Environment.ProcessorCount, "Number of games that run at the same time.");
        var wild = new Option<string>("--wild") { Description = "Minutes of random play in search of bugs, or a file with the steps of such a game, to repeat it." };
        var rings = new Option<int>("--rings") { Description = "A ring level to play instead." };
        var serve = new Option<bool>(Players.Serving) { Description = "Reads games from the input, one line of JSON each, and answers with their results." };
        var command = new Command("play", "Bots play a level as fast as they can, and report the results.") { level, seed, games, processes, wild, rings, serve };
        command.SetAction(wish =>
        {
            // The first match wins, so the other options are ignored for a worker. A ring level of
            // 0 or less falls through to the bots.
            if (wish.GetValue(serve))
                Players.Serve();
            else if (wish.GetValue(wild) is { } what)
                WildCommand.Run(what, wish.GetValue(seed), wish.GetValue(games) ?? 1);
            else if (wish.GetValue(rings) is > 0 and var ringLevel)
                RingPlay.Run(ringLevel, wish.GetValue(seed), wish.GetValue(games) ?? 10);
            else
                Run(wish.GetValue(level), wish.GetValue(seed), wish.GetValue(games) ?? 10, wish.GetValue(processes));
        });
        return command;
    }

    private static Option<int> Number(string name, int usual, string description) => new(name) { DefaultValueFactory = _ => usual, Description = description };

    private static void Run(int level, int seed, int games, int processes)
    {
        // Each hand gets the same seeds, so their results can be compared. Seed 5 with 2 games and
        // two hands gives four games, with the seeds 5 and 6 for each hand.
        var plan = Enumerable.Range(seed, games).SelectMany(seed => Players.AllHands.Select(hand => new Game(level, hand, seed)));
        var outcomes = Players.Play(plan, processes);
        // The outcomes come back in no fixed order, so they are sorted out by hand here.
        foreach (var hand in Players.AllHands)
            Print(hand, outcomes.FindAll(outcome => outcome.Game.Hand == hand));
        if (outcomes.Exists(outcome => outcome.Ending == Ending.Fault))
            Environment.ExitCode = 1;
    }

    private static void Print(string hand, List<Outcome> outcomes)
    {
        // InTime turns a win without seconds left into a time out, so such a game isn't counted as
        // won.
        var won = outcomes.FindAll(outcome => outcome.InTime == Ending.Won);
        var left = won.Count > 0 ? won.Average(outcome => outcome.SecondsLeft).ToString("0", CultureInfo.InvariantCulture) : "-";
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{hand,-8} won {won.Count}/{outcomes.Count}  full row {Count(Ending.FullRow)}  time out {Count(Ending.TimeOut)}  faults {Count(Ending.Fault)}  seconds {Mean(outcome => outcome.Seconds):0}  left {left}  taps {Mean(outcome => outcome.Taps):0}"));

        int Count(Ending ending) => outcomes.Count(outcome => outcome.InTime == ending);

        // DefaultIfEmpty puts in a 0, since Average throws on an empty list.
        double Mean(Func<Outcome, int> value) => outcomes.Select(value).DefaultIfEmpty().Average();
    }
}
