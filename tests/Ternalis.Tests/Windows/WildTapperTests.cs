/*
 * Lets a WildTapper play level 5 with fixed seeds, so that a run that got stuck can be repeated.
 */
using System.Globalization;
using Ternalis.Tests.Match;

namespace Ternalis.Tests.Windows;

public sealed class WildTapperTests
{
    /// <summary>Minutes of play for each seed. More of them find more: <c>WILD_MINUTES=100</c>.</summary>
    private static readonly double Minutes = double.Parse(Environment.GetEnvironmentVariable("WILD_MINUTES") ?? "3", CultureInfo.InvariantCulture);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void There_is_always_something_to_tap(int seed)
    {
        using var game = Board.Open(5);
        var player = new WildTapper(seed);
        try
        {
            player.Play(Minutes * 60);
        }
        catch (Exception error)
        {
            // Catches failed assertions too, in order to add the tapper's last actions to the
            // message.
            Assert.Fail($"{error.Message}\n{player.Story}\n{error.StackTrace}");
        }
    }
}
