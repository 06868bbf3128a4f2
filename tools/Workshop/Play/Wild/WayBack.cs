using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>Wherever a player has ended up, tapping what he sees leads him back to play.</summary>
internal sealed class WayBack(WildGame game)
{
    /// <summary>Home leads to more than a hundred buttons.</summary>
    private const int MostTaps = 250;
    private const double Pause = 0.6;

    /// <exception cref="Fault">There was none.</exception>
    public void Find(ulong seed)
    {
        var random = new Rng(seed);
        var way = new List<string>();
        while (!Screen.CanPlay && !game.HasQuit)
        {
            if (way.Count == MostTaps)
                throw new Fault("There is always a way back to play.", $"{string.Join(", ", way)}\n{Pilot.Dump()}");
            // Lives come back with time, and there is enough of it.
            Models.Get<GameModel>().HpValue = Models.Get<GameModel>().MAX_HP();
            if (Screen.Buttons() is { Count: > 0 } buttons)
            {
                // Who looks for a way tries something new first.
                var button = random.Pick([.. buttons.GroupBy(TimesTried).MinBy(tried => tried.Key)!]);
                way.Add(Screen.NameOf(button));
                Pilot.Tap(button);
            }
            game.Pass(Pause);
        }

        int TimesTried(Node button) => way.Count(name => name == Screen.NameOf(button));
    }
}
