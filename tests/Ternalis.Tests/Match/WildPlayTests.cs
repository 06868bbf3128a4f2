/*
 * Lets a WildPlayer loose on a board for a while, once for each seed, and fails as soon as one of
 * its checks does.
 */
using System.Globalization;

namespace Ternalis.Tests.Match;

public sealed class WildPlayTests
{
    /// <summary>Minutes of play for each seed. More of them find more: <c>WILD_MINUTES=100</c>.</summary>
    private static readonly double Minutes = double.Parse(Environment.GetEnvironmentVariable("WILD_MINUTES") ?? "1", CultureInfo.InvariantCulture);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_a_player_does_the_level_stays_whole(int seed)
    {
        using var game = Board.Open(5);
        var player = new WildPlayer(seed);
        try
        {
            player.Play(Minutes * 60);
        }
        catch (Exception error)
        {
            // The story of the last actions goes into the message, because the stack trace alone
            // doesn't show what led there.
            Assert.Fail($"{error.Message}\n{player.Story}\n{error.StackTrace}");
        }
    }
}
