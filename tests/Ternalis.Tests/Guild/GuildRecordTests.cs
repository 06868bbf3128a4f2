/*
 * Checks how guild data from the server is read, with a focus on records that other players' games
 * wrote and that may contain anything. DataToJsonStr turns objects that were sent as texts back
 * into objects, and UpdateGuildInfo or the handler of a guild query fills each member's extData
 * from his ext text. The remaining tests cover requests for help, rewards by rank and the level
 * menu.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Guild;

public class GuildRecordTests
{
    /// <summary>
    /// A text is unpacked only if it is a whole object, so "{Mia" stays as it is. Empty entries
    /// such as ext are dropped. In the last row the name itself holds quotes and braces, which must
    /// not be taken for the end of the object.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("Mia", "Mia")]
    [InlineData("{Mia", "{Mia")]
    [InlineData("""{"name":"Mia"}""", """{"name":"Mia"}""")]
    [InlineData("""{\"name\":\"Mia\"}""", """{"name":"Mia"}""")]
    [InlineData("""{"id":"1","ext":"","m":"{\"name\":\"Mia\"}"}""", """{"id":"1","m":{"name":"Mia"}}""")]
    [InlineData("""{"m":"{\"name\":\"\\\"}{\\\"\"}"}""", """{"m":{"name":"\"}{\""}}""")]
    public void Objects_that_were_sent_as_texts_come_back(string sent, string read) => Assert.Equal(read, GuildFakeServer.DataToJsonStr(sent));

    [Fact]
    public void A_member_may_be_called_anything()
    {
        using var game = Game.AtHome();
        var guild = new GuildInfo { id = "1", name = "Toyland" };
        // Names that look like an object, a pair, the end of a text and a colour tag. Each must
        // come back unchanged.
        string[] names = ["""{"level":99}""", "a:b", "\"}", "[color=#FF0000]"];
        foreach (var name in names)
            guild.members.Add(name, new GuildNumInfo { uid = name, ext = Json.Instance.ToJson(new GuildExtNumInfo { name = name, level = 3 }) });
        // This ext is no JSON at all. The whole text then serves as the name, and no level is
        // added.
        guild.members.Add("plain", new GuildNumInfo { uid = "plain", ext = "x:y" });

        Guilds.UpdateGuildInfo(guild);

        Assert.Equal([.. names, "x:y"], guild.members.Values.Select(member => member.extData.name));
        // Four members of level 3 make 12.
        Assert.Equal(12, guild.level);
    }

    // Each member's record comes from his own game.
    [Theory]
    [InlineData("""{"name":"Mia","level":2147483647}""", "Mia")]
    [InlineData("""{"name":"\ud83d\ude00\ud83d","level":1}""", "\ud83d\ude00\ufffd")] // one and a half emoji
    [InlineData("""{"name":"\\ud8","level":1}""", @"\ud8")] // only looks like it
    public void No_member_hides_his_guild_from_the_others(string record, string name)
    {
        using var game = Game.AtHome();
        // Two members share the record, so two levels of 2147483647 are added up, which is more
        // than an int can hold.
        var guild = new GuildInfo { id = "1", members = { ["a"] = new() { ext = record }, ["b"] = new() { ext = record } } };

        // Hands the answer straight to the registered handler, as if the server had sent it.
        // Single() also makes sure that there is just one.
        HttpNetAcion.FindHandlers((int)GuildNetProtocolType.GET_QUERY)!.Single()($$$"""{"code":0,"data":{"guild":{{{Json.Instance.ToJson(guild)}}}}}""");

        // If the guild was dropped because of one record, GetGuildById gives null and the
        // comparison fails. Half an emoji must have become the replacement character.
        Assert.Equal(name, Guilds.GetGuildById("1")?.members["a"].extData.name);
    }

    [Fact]
    public void A_friend_whose_last_request_is_complete_can_be_helped_again()
    {
        using var game = Game.AtHome();
        Guilds.AddChatMessage([new() { uid = "friend", funId = "1", finished = true }]);
        Assert.False(Guilds.TrytoHelp("player", "friend"));
        // A new funId means a new request, so the finished one no longer stands in the way.
        Guilds.AddChatMessage([new() { uid = "friend", funId = "2", time = 1 }]);
        Assert.True(Guilds.TrytoHelp("player", "friend"));
    }

    [Fact]
    public void Rank_rewards_cover_all_places_up_to_their_own()
    {
        using var game = Game.AtHome();
        // Places 4 and 10 share a reward and 11 begins the next group, which reaches to 50. Place
        // 0, which means no rank, and place 51 get nothing.
        Assert.Equal([null, 500, 400, 200, 200, 150, 100, null], new[] { 0, 1, 2, 4, 10, 11, 50, 51 }.Select(place => Guilds.GetRankReward(place)?.reward_coin));
    }

    /// <summary>
    /// Level 7 is the third row of its block, at index 2, and level 10 is the first row of the next
    /// one.
    /// </summary>
    [Theory]
    [InlineData(7, 2)]
    [InlineData(10, 0)]
    public void The_level_menu_shows_blocks_of_five_levels(int level, int place)
    {
        using var game = Game.AtHome(level);
        var window = FUIManager.Instance.Show<FMainUI>();
        Game.Until(() => window.IsLoaded);
        Assert.Equal((5, place), (window.Get<Diorama.Ui.RowList>("view_menu").Count, window.Get<Diorama.Ui.RowList>("view_menu").Selected));
    }
}
