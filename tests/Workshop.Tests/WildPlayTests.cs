/*
 * Plays the game with random actions from two fixed seeds, and on a fault fails with its message
 * and the steps before it.
 */
using Workshop.Play.Wild;

namespace Workshop.Tests;

public class WildPlayTests
{
    private const double Seconds = 400;

    // Longer tests: "play --wild 600 --games 20" in the workbench.
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Random_actions_never_lose_progress_or_get_stuck(ulong seed)
    {
        var story = Story.Play(seed, Seconds);

        Assert.True(story.Fault is null, $"{story.Fault?.Message}\n{string.Join('\n', story.Steps)}");
    }
}
