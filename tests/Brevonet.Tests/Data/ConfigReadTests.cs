/*
 * Checks how ConfigRead fills a dictionary from a JSON table. Start puts the text into a file,
 * loads the folder and hands it to ConfigRead.configRes, which has to happen before any table is
 * read. Damaged tables throw and log, while missing ones are just logged.
 */
namespace Brevonet.Tests.Data;

public sealed class ConfigReadTests
{
    [Fact]
    public void Tables_are_read_by_key_and_the_first_row_counts()
    {
        // The text holds what the reader must put up with: a byte order mark, a comment line, an
        // unknown field and the key 1 twice. The row "hint" stays, "again" is reported, and row 2
        // keeps the empty Name it was created with.
        using var game = Start("\ufeff// props\n{\"Datas\":[{\"Id\":1,\"Name\":\"hint\",\"Gift\":{\"datas\":[2001,3]},\"extra\":0},{\"Id\":1,\"Name\":\"again\"},{\"Id\":2}]}");
        var table = new Dictionary<int, PropsConfig>();
        ConfigRead.readConfigByEngineJson(table);

        Assert.Equal("hint", table[1].Name);
        Assert.Equal([2001, 3], table[1].Gift.datas);
        Assert.Equal("", table[2].Name);
        Assert.Contains("表[PropsConfig]中有相同键(1)", Assert.Single(game.TakeErrors()));
        Assert.True(ConfigRead.waitLoadComplate().IsCompleted);
    }

    [Fact]
    public void A_damaged_table_ends_the_game_with_a_message_and_a_missing_one_doesnt()
    {
        using var game = Start("{\"Datas\":[{\"Id\":");
        Assert.ThrowsAny<Exception>(() => ConfigRead.readConfigByEngineJson(new Dictionary<int, PropsConfig>()));
        Assert.Contains(game.TakeErrors(), error => error.Contains("The game's table 'PropsConfig' is damaged."));

        ConfigRead.readConfigByEngineJson(new Dictionary<int, ShopConfig>());
        Assert.Contains(game.TakeErrors(), error => error.Contains("配置文件不存在ShopConfig"));
    }

    private static TestGame Start(string props)
    {
        // The file is named after the row type in lower case, so PropsConfig is found as
        // propsconfig.json.
        var game = new TestGame(("data/config/propsconfig.json", props));
        TestGame.StartResources();
        ResLoadHelper.LoadAsset("data/config", info => ConfigRead.configRes = info);
        // Gives the load time to finish and run the callback that sets configRes.
        TestGame.Advance(0.1);
        return game;
    }

    public sealed class PropsConfig : BaseConfig
    {
        public int Id;
        public string Name = "";
        public ListArrayInt Gift = new();

        /// <summary>
        /// Becomes the key in the dictionary, and so decides which rows count as duplicates.
        /// </summary>
        public override object UniqueID => Id;
    }

    public sealed class ShopConfig : BaseConfig;
}
