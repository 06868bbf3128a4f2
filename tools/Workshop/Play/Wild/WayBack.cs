using Diorama;
using Diorama.Scenes;
using Diorama.Tools;

namespace Workshop.Play.Wild;

/// <summary>Checks that a player can return to a level from any screen by tapping buttons.</summary>
internal sealed class WayBack(WildGame game)
{
    // More than a hundred buttons can be reached from home.
    private const int MostTaps = 250;
    private const double Pause = 0.6;

    public void Find(ulong seed)
    {
        var random = new Rng(seed);
        var way = new List<string>();
        while (!Screen.CanPlay && !game.HasQuit)
        {
            if (way.Count == MostTaps)
                throw new Fault("There is always a way back to play.", $"{string.Join(", ", way)}\n{Pilot.Dump()}");
            // Lives are refilled with time, so waiting is allowed here.
            Player.HpValue = Player.MAX_HP();
            if (Screen.Buttons() is { Count: > 0 } buttons)
            {
                // Buttons that were tried least come first.
                var button = random.Pick([.. buttons.GroupBy(TimesTried).MinBy(tried => tried.Key)!]);
                way.Add(Screen.NameOf(button));
                Pilot.Tap(button);
            }
            game.Pass(Pause);
        }

        int TimesTried(Node button) => way.Count(name => name == Screen.NameOf(button));
    }
}
