/*
 * Lets rewards fly to the coin counter and checks that the callbacks run as often as promised,
 * however the flight begins or ends.
 */
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Ternalis.Tests.Levels;

public sealed class RewardFlightTests
{
    [Theory]
    [InlineData("Fly/Coin", 5, 0)]
    [InlineData("Fly/Coin", 3, 1)]
    [InlineData("Fly/Nothing", 3, 0)]
    public void The_last_callback_runs_once_when_all_objects_have_arrived(string path, int count, int pathType)
    {
        using var game = Game.AtHome();
        var (each, last) = (0, 0);

        var flying = Game.Control.PlayStarEffect(path, count, null, default, Game.Control.CoinPos, 20, () => each++, () => last++, sound: true, pathType);
        App.Advance(0.4);
        // While coins are in the air, the last callback must wait. Without a template nothing
        // flies, and the callback may already have run, so it is not checked here.
        Assert.Equal((path == "Fly/Coin", 0), (flying.Count > 0, path == "Fly/Coin" ? last : 0));
        App.Advance(2);

        // Even with nothing to show, the callbacks run in full, so no reward is lost.
        Assert.Equal((count, 1, 0), (each, last, flying.Count));
    }

    [Fact]
    public void Loaded_objects_fly_immediately()
    {
        using var game = Game.AtHome();
        var last = 0;

        var flying = Game.Control.PlayStarEffect(Assets.Now<Template>("prefabs/fly/coin")!, 3, null, default, Game.Control.CoinPos, onLast: () => last++);
        // No frame has passed since the call, so a loaded template needs no wait.
        Assert.Equal(3, flying.Count);
        App.Advance(2);

        Assert.Equal((0, 1), (flying.Count, last));
    }

    [Fact]
    public void Flying_objects_count_even_if_their_layer_is_cleared()
    {
        using var game = Game.AtHome();
        var last = 0;
        Game.Control.PlayBuildStarEffect("Fly/Coin", 3, null, default, Game.Control.CoinPos, onLast: () => last++);
        App.Advance(0.3);

        // Removes the objects in mid-flight; their arrival must still be counted.
        Game.Control.tipUIRoot.DestroyChildren();
        App.Advance(2);

        Assert.Equal(1, last);
    }
}
