/*
 * Checks how long a won ring level stays open and whether the level tables agree with each other.
 * Two tests move the clock by hand and read lock, level and time left from the shared RingModel;
 * the third walks the configuration tables. Each test opens a Game first and works inside it until
 * it is disposed.
 */
using Diorama;

namespace Ternalis.Tests.Match.Rings;

public sealed class RingModelTests
{
    private static RingModel Rings => Models.Get<RingModel>();

    [Fact]
    public void A_special_win_opens_a_ring_level_for_a_day()
    {
        using var game = Game.AtHome(level: 15);
        Assert.Equal((1, true, true, "00:00:00"), (Rings.CurrentLevel, Rings.CanChangeLevel, Rings.IsLock, Rings.LeftTime));

        // After this call the next win opens the ring level but leaves CurrentLevel at 1, although
        // 4 is applied. Once the day has run out, the same win moves it to 4.
        Rings.SetChangeRingLevel();
        Rings.ApplyRingLevel(new LevelsAConfig { RingLevel = 4 });
        Assert.Equal((1, false), (Rings.CurrentLevel, Rings.IsLock));

        // A day less 22:54:51 leaves 01:05:09.
        Clock.SetWall(Clock.Wall.AddHours(22).AddMinutes(54).AddSeconds(51));
        Assert.Equal("01:05:09", Rings.LeftTime[..8]);
        Clock.SetWall(Clock.Wall.AddHours(2));
        Assert.Equal((true, true, "00:00:00"), (Rings.IsLock, Rings.CanChangeLevel, Rings.LeftTime));
        Rings.ApplyRingLevel(new LevelsAConfig { RingLevel = 4 });
        Assert.Equal((4, false), (Rings.CurrentLevel, Rings.IsLock));
    }

    /// <summary>
    /// Second row: six hours count before the festival, seven days don't, and the other eighteen
    /// hours run after it. The last row is won after the festival and gets a plain 24 hours.
    /// </summary>
    [Theory]
    [InlineData("2027-03-12T12:00", "2027-03-18T00:00")]
    [InlineData("2027-03-09T18:00", "2027-03-17T18:00")]
    [InlineData("2027-03-17T12:00", "2027-03-18T12:00")]
    public void The_day_of_a_ring_level_stands_still_during_the_festival_which_hides_it(string won, string ends)
    {
        using var game = new Game(At(won));
        Wait(At(won));
        Rings.ApplyRingLevel(new LevelsAConfig { RingLevel = 2 });

        Wait(At(ends).AddMinutes(-2));
        Assert.False(Rings.IsLock);
        Wait(At(ends).AddMinutes(2));
        Assert.True(Rings.IsLock);

        static DateTimeOffset At(string time) => DateTimeOffset.Parse($"{time}Z", System.Globalization.CultureInfo.InvariantCulture);

        static void Wait(DateTimeOffset until)
        {
            Clock.SetWall(until);
            TimeUtil.severTime = until.ToUnixTimeSeconds();
        }
    }

    [Fact]
    public void Every_ring_level_that_a_win_opens_is_in_the_table()
    {
        using var game = Game.AtHome();
        var levels = ConfigMgr.Instance.dicLevelsA;
        var opened = levels.Values.Where(level => level.RingLevel != 0).ToList();

        Assert.Equal(levels.Keys.Where(id => id % 15 == 0), opened.Select(level => level.id));
        foreach (var level in opened)
        {
            // A ring level missing from the table throws here and so fails the test.
            var rings = ConfigMgr.Instance.dicLevelsRing[level.RingLevel];
            Assert.True(rings.RingCount >= rings.itemCount);
            Assert.All(rings.unlockedItems, kind => Assert.Contains(ConfigMgr.Instance.dicIndentPrefabSize.Values, size => size.name == kind));
        }

        // They also open after the last level.
        Game.Player.CurLevel = levels.Count + 5;
        Assert.True(Game.Player.IsCurLevelSpecial);
    }
}
