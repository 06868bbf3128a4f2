/*
 * Runs the start of the game against small sets of files, from reading the settings and the table
 * of games to loading assets out of packs. Each test lays out its files through TestGame, starts
 * either the modules or the whole resource system, and then advances frames until the load
 * callback has stored its result in a captured local. Platform calls and web requests are answered
 * by delegates registered in the test, which stand for the store and the server. The settings are
 * static, so a test that changes the game's name or platform does it before the start that has to
 * see it.
 */
using System.Text;
using Diorama;
using Diorama.Content;
using Diorama.Net;
using VyrSDK;

namespace Brevonet.Tests.Resources;

public sealed class StartTests
{
    [Fact]
    public void Missing_optional_files_delay_nothing()
    {
        // No files are given and no frame is advanced, so the callback has to run inside
        // Initialize itself for the assertion to hold.
        using var game = new TestGame();
        GameFrameEntry.GetModule<VersionMondule>();

        var isReady = false;
        GameFrameEntry.Initialize(GameFrameEntry.GetModule<VersionMondule>(), () => isReady = true);

        Assert.True(isReady);
    }

    [Fact]
    public void Small_files_that_come_with_the_program_are_read()
    {
        // The languages are stored as numbers: defaultLang 2 is read as EN, and langLibrary 5 is a
        // set of flags that holds ZH_CN and EN.
        using var game = new TestGame(
            ("projectsetting.json", "{\"defaultLang\":2,\"langLibrary\":5}"),
            ("gadconfig", "[{\"GameIndex\":1,\"GameName\":\"game\",\"GPAssetPackType\":0},{\"GameName\":\"split\",\"GPAssetPackType\":3}]"));
        GameFrameEntry.GetModule<VersionMondule>();
        TestGame.StartModules();

        Assert.True(AppSetting.PSetting!.VerifyLangValue());
        Assert.Equal(ELangType.EN, AppSetting.PSetting.DefaultLang);
        Assert.Equal(LocalELangLibrary.ZH_CN | LocalELangLibrary.EN, AppSetting.PSetting.LangLibrary);
        // The packs of a game with type 0 count as present, which is state 1. Type 3 gives 0,
        // because its packs still have to come from the store.
        Assert.Equal([1, 0], new[] { "game", "split" }.Select(GameFrameEntry.GetGameAssetState));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("[{\"GameName\":\"game\",\"GPAssetPackType\":\"none\"}]")]
    public void A_damaged_table_of_games_stops_nothing(string table)
    {
        using var game = new TestGame(("gadconfig", table));
        GameFrameEntry.GetModule<VersionMondule>();
        TestGame.StartModules();

        // Neither an object in place of the list nor an unknown type name may throw. Both leave
        // one error, the table still counts as loaded, and the game's type falls back to Disable.
        Assert.Contains("GADConfig", Assert.Single(game.TakeErrors()));
        Assert.Equal((true, GPAssetPackType.Disable), (GameFrameEntry.IsGameInfoLoaded, GameFrameEntry.GetGPAssetPackType("game")));
    }

    [Theory]
    [InlineData(GPAssetPackType.InstallTime)]
    [InlineData(GPAssetPackType.Ondemand)]
    public void A_game_from_a_store_brings_its_packs_in_a_folder_of_their_own(GPAssetPackType type)
    {
        using var game = new TestGame(("gadconfig", $$"""[{"GameName":"game","GPAssetPackType":{{(int)type}}}]"""));
        var isInstalled = type == GPAssetPackType.InstallTime;
        // Packs installed with the program lie below the streaming assets, and the platform names
        // them by a path starting with assets/. For packs on demand it answers with the full path
        // of a folder elsewhere.
        var folder = Directory.CreateDirectory(isInstalled ? $"{AppSetting.StreamingAssetsPath}store" : game.FileOf("store")).FullName;
        AndroidClass.Answer("getGoogleAssetPath", (string name) => isInstalled ? "assets/store" : folder);
        // The entry that bears the game's own name points to m1, the file of dependencies. It says
        // that the cup pack needs the plate pack, so loading the cup must also load the plate,
        // which is checked at the end.
        File.WriteAllBytes($"{folder}/ABFiles.txt", XXTEAHelper.Encrypt("1|dev\ngame|m1|0|1\ndata/cup.txt.pack|a1|0|1\ndata/plate.txt.pack|a2|0|1"u8.ToArray(), AppSetting.CipherKeys.Framework));
        File.WriteAllText($"{folder}/m1", """{"data/cup.txt.pack": ["data/plate.txt.pack"]}""");
        File.WriteAllText($"{folder}/a1", "cup");
        File.WriteAllText($"{folder}/a2", "plate");
        TestGame.StartResources();

        var text = "";
        ResLoadHelper.LoadAsset("data/cup.txt", info => text = (info.mainObject as TextFile)?.Text);
        TestGame.Advance(0.1);
        Assert.True(App.AdvanceUntil(() => text == "cup"));
        Assert.NotNull(AssetBundleManager.GetLoadedAssetBundle("data/plate.txt.pack", out _, out _));
    }

    [Fact]
    public void The_packs_of_another_game_are_asked_of_the_store_once_they_are_wanted()
    {
        using var game = new TestGame(("gadconfig", """[{"GameName":"game","GPAssetPackType":0},{"GameName":"far","GPAssetPackType":3}]"""), ("desktop/game/abfiles.txt", "1|dev"));
        // The lambda reads this variable at each call. While it is empty the store has no folder
        // for the game, and filling it later plays the finished download.
        var (folder, asked) = ("", new List<string>());
        AndroidClass.Answer("getGoogleAssetPath", (string name) => folder);
        AndroidClass.Answer("downloadGoogleAsset", (string name) => asked.Add(name));
        GameFrameEntry.GetModule<VersionMondule>();
        TestGame.StartModules();
        Assert.Equal((1, 0), (GameFrameEntry.GetGameAssetState("game"), GameFrameEntry.GetGameAssetState("far")));
        Assert.Equal((true, false), (GameFrameEntry.HasPackagedAssetList("game"), GameFrameEntry.HasPackagedAssetList("far")));

        // This game's packs are already there, so the call must not reach the store. The list of
        // asked names at the end holds just the other game.
        GameFrameEntry.DownGameAsset("game");
        GameFrameEntry.DownGameAsset("far");
        Assert.Equal((2, "far"), (GameFrameEntry.GetGameAssetState("far"), GameFrameEntry.GameAssetDownloads.Keys.Single()));
        folder = "/store/far";
        // The second call finds the folder, sets the state from 2 to 1 and drops the entry from
        // the downloads, without asking the store again.
        GameFrameEntry.DownGameAsset("far");
        Assert.Equal((1, 0), (GameFrameEntry.GetGameAssetState("far"), GameFrameEntry.GameAssetDownloads.Count));
        Assert.Equal(["far"], asked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_package_of_several_games_has_a_folder_for_each_under_its_packed_name(bool hasList)
    {
        using var game = new TestGame(("desktop/shelf/data/a.txt", "own"), ("desktop/shelf/x1/b7", "packed"), ("data/a.txt", "another's"), ("data/common.txt", "common"));
        var all = AppSetting.StreamingAssetsPath;
        // Each line maps a game's name to its folder. The first line for a name wins, so game
        // becomes shelf and not y, and the carriage return must not end up in the path.
        File.WriteAllBytes($"{all}desktop/buildpackege", XXTEAHelper.Encrypt("other|x\ngame|shelf\r\ngame|y"u8.ToArray(), AppSetting.CipherKeys.Framework));
        if (hasList)
            File.WriteAllText($"{all}desktop/shelf/abfiles.txt", "1|dev\ndata/a.txt.pack|x1/b7|0|1");
        game.Restart();
        TestGame.StartResources();

        var texts = new List<string?>();
        foreach (var name in new[] { "data/a.txt", "data/common.txt" })
            ResLoadHelper.LoadAsset(name, info => texts.Add((info.mainObject as TextFile)?.Text));
        TestGame.Advance(0.1);
        Assert.True(App.AdvanceUntil(() => texts.Count == 2));
        // The callbacks may come in either order, so the texts are sorted, with null first. With a
        // list only listed packs are found, and the common file gives null. Without one the game's
        // own folder goes before the shared one, which still supplies the common file.
        Assert.Equal(hasList ? [null, "packed"] : ["common", "own"], texts.Order());
        // Layouts refer to assets by their plain paths.
        Assert.Equal(hasList ? "packed" : "own", Assets.Now<TextFile>("data/a")!.Text);

        Assert.Equal($"{all}desktop/shelf/", AppSetting.StreamingAssetsPath);
        // A name without a line in the mapping has no folder of its own, and the path is the
        // shared one again.
        AppSetting.MineGameName = "another";
        Assert.Equal(all, AppSetting.StreamingAssetsPath);
    }

    [Fact]
    public void The_next_game_doesnt_need_what_the_last_one_needed()
    {
        // The dependencies are listed under the name game, and they demand a pack that the list
        // doesn't contain, so the first load fails. Under another name that entry no longer
        // applies, and the same asset loads, provided that the shutdown has dropped the old
        // dependencies.
        using var game = new TestGame(("abfiles.txt", "1|dev\ngame|needs.json|0|1\ndata/a.txt.pack|data/a.txt|0|1"), ("needs.json", "{\"data/a.txt.pack\": [\"lost.pack\"]}"), ("data/a.txt", "a"));
        Assert.False(Loads());

        GameFrameEntry.Shutdown();
        AppSetting.MineGameName = "another";
        Assert.True(Loads());

        static bool Loads()
        {
            TestGame.StartResources();
            // Null means that no answer has come yet, which keeps a failed load apart from one
            // still running.
            bool? isReady = null;
            ResLoadHelper.LoadAsset("data/a.txt", info => isReady = info.isReady);
            TestGame.Advance(0.1);
            Assert.True(App.AdvanceUntil(() => isReady is not null));
            return isReady!.Value;
        }
    }

    [Fact]
    public void A_web_game_fetches_its_list_and_its_packs()
    {
        using var game = new TestGame();
        (AppSetting.EPlatformType, AppSetting.Webgl_dy_RemoteURL, AppSetting.DynamicABFile) = (EReleasePlatform.RPWebGL_DY, "https://packs.test", "list7.txt");
        // The digest and the size 3 in the list belong to the text far. a1 matches them, a2 is
        // answered with 404, and a3 comes with status 200 but is a login page, as a hotel network
        // would send it, and has to be refused by its content.
        using var serving = Web.Serve("packs.test", request => Task.FromResult(request.Url switch
        {
            "https://packs.test/Desktop/game/list7.txt" => new WebReply(200, Encoding.UTF8.GetBytes($"1|dev\ndata/a.txt.pack|a1|{MD5Utils.MD5ByteFile("far"u8.ToArray())}|3\ndata/lost.txt.pack|a2|0|1\ndata/b.txt.pack|a3|{MD5Utils.MD5ByteFile("far"u8.ToArray())}|3")),
            "https://packs.test/Desktop/game/a1" => new WebReply(200, "far"u8.ToArray()),
            "https://packs.test/Desktop/game/a3" => new WebReply(200, "<p>Welcome to our hotel! Please log in."u8.ToArray()),
            _ => new WebReply(404, []),
        }));
        TestGame.StartResources();

        var text = "";
        ResLoadHelper.LoadAsset("data/a.txt", info => text = (info.mainObject as TextFile)?.Text);
        TestGame.Advance(0.2);
        Assert.True(App.AdvanceUntil(() => text == "far"));

        foreach (var name in new[] { "data/lost.txt", "data/b.txt" })
        {
            ResLoadHelper.LoadAsset(name, info => text = $"{info.isReady}");
            TestGame.Advance(0.2);
            Assert.True(App.AdvanceUntil(() => text == "False"));
            Assert.Contains($"加载资源发生错误{name}.pack", Assert.Single(game.TakeErrors()));
            // Without this reset the wait for the second name would end at once on the False of
            // the first.
            text = "";
        }
    }

    [Theory]
    [InlineData("no list")]
    [InlineData("1|dev\na|b|c|x")]
    public void A_damaged_list_of_files_ends_in_a_message(string list)
    {
        using var game = new TestGame(("abfiles.txt", list));
        GameFrameEntry.GetModule<VersionMondule>();

        // The result of the wait is ignored, because only the message counts. The limit ends the
        // test even if the start never reports that it is done.
        App.AdvanceUntil(new ModuleStart().Step, limit: 1);

        Assert.Contains(game.TakeErrors(), error => error.Contains("The list of the game's files is damaged."));
    }
}
