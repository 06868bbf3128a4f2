/*
 * Checks how ConfigMgr fills its tables when the game starts and how other data takes their place.
 * Online text is supplied by answering getOnlineConfigParams in the boot callback, so the answer
 * is in place before the tables are read.
 */
using System.Collections;
using VyrSDK;

namespace Ternalis.Tests.Start;

public sealed class ConfigTests
{
    [Fact]
    public void Every_table_can_be_read()
    {
        using var game = new Game();

        // Reflection picks up a new table by its name, but the count below has to be raised with
        // it.
        var tables = typeof(ConfigMgr).GetProperties().Where(property => property.Name.StartsWith("dic", StringComparison.Ordinal)).ToArray();

        Assert.Equal(45, tables.Length);
        Assert.All(tables, table => Assert.NotNull((IDictionary?)table.GetValue(ConfigMgr.Instance)));
    }

    /// <summary>
    /// The packed level 1 has a duration of 180, which stays if the text is no list, holds a null
    /// row, has a number beyond 32 bits or is empty. Of two rows with id 1 the first wins, giving
    /// 77 and one logged error.
    /// </summary>
    [Theory]
    [InlineData("[{\"id\":1,\"duration\":77},{\"id\":1,\"duration\":88}]", 77, true)]
    [InlineData("no rows", 180, false)]
    [InlineData("[null]", 180, false)]
    [InlineData("[{\"id\":1,\"duration\":99999999999}]", 180, false)]
    [InlineData("", 180, false)]
    public void Levels_from_outside_take_the_place_of_the_packed_ones(string text, int duration, bool isUsed)
    {
        using var game = new Game(boot: () => AndroidClass.Answer("getOnlineConfigParams", (string name) => name == "Ternalis_level" ? text : ""));

        Assert.Equal((duration, isUsed), (ConfigMgr.Instance.dicIndentLv[1].duration, ConfigMgr.Instance.dicIndentLv.Count == 1));
        if (isUsed)
            Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void An_empty_list_from_outside_ends_all_breaks_with_ads()
    {
        using var game = new Game(boot: () => AndroidClass.Answer("getOnlineConfigParams", (string name) => name == "Ternalis_ad" ? "[]" : ""));

        Assert.Empty(ConfigMgr.Instance.dicBannerMoudleA);
    }

    [Fact]
    public void An_empty_set_of_levels_replaces_none()
    {
        using var game = new Game();
        var (tables, count) = (ConfigMgr.Instance, ConfigMgr.Instance.dicLevelsA.Count);

        tables.ReplaceLevelDataB();
        Assert.Equal(count, tables.dicLevelsA.Count);

        // The copy of level 7 is stored under key 1 but arrives under key 7, so the row itself
        // decides the key.
        tables.dicLevelsC[1] = ConfigMgr.Mapper(new LevelsCConfig(), tables.dicLevelsA[7]);
        tables.ReplaceLevelDataC();
        Assert.Equal((1, 7, tables.dicLevelsC[1].coin), (tables.dicLevelsA.Count, tables.dicLevelsA.Keys.Single(), tables.dicLevelsA[7].coin));
    }
}
