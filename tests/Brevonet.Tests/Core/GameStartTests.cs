/*
 * Checks the order in which GameStartEntry drives the hooks of a game's IGameStart component, and
 * what remains after the game exits. SmallGame writes a word into the static Calls list from each
 * hook, so one comparison covers the whole sequence. Calls outlives a single test, which is why it
 * is emptied first. The second test adds an entry without any IGameStart beside it and expects one
 * logged error.
 */
using Diorama;
using Diorama.Scenes;

namespace Brevonet.Tests.Core;

public sealed class GameStartTests
{
    private static readonly List<string> Calls = [];

    [Fact]
    public void A_game_plugs_into_the_start_and_ends_with_it()
    {
        Calls.Clear();
        using var game = new TestGame(("data/config/audioconfig.json", "{\"Datas\":[]}"));
        var node = new Node("start");
        // The game is added before the entry, so it is already on the node when GameStartEntry
        // arrives.
        node.Add(new SmallGame());
        node.Add(new GameStartEntry { AppName = "small", gameId = 3101, m_Fastmode = true });

        Assert.True(App.AdvanceUntil(() => Calls.Contains("start")));
        Assert.Equal(["patches", "tables", "collisions", "settings", "procedures", "controllers", "start"], Calls);
        Assert.Equal("small", AppSetting.MineGameName);

        // EnterGame is raised by hand so that its false value below proves the exit reset it, and
        // the manager is fetched beforehand so that the assertion looks at the instance that lived
        // during the game.
        GameStartEntry.EnterGame = true;
        var updates = UpdateManager.Instance;
        MsgDispatcher.SendMessage(GlobalEventType.ExitGame);
        Assert.Equal((false, false, false), (node.IsAlive, updates.IsAlive, GameStartEntry.EnterGame));
    }

    [Fact]
    public void Without_a_game_the_start_says_so()
    {
        using var game = new TestGame();
        new Node("start").Add(new GameStartEntry { isShowInitGameLog = false });

        Assert.Contains("游戏启动失败，缺少游戏启动入口脚本", Assert.Single(game.TakeErrors()));
    }

    private sealed class SmallGame : IGameStart
    {
        public override void InitPatchManager()
        {
            Calls.Add("patches");
            LoadingUIShow();
        }

        public override void InitConfig(ResourcesInfo config)
        {
            Calls.Add("tables");
            ConfigRead.configRes = config;
            InitConfigOver();
        }

        public override void SetLayerCollisionMatrix() => Calls.Add("collisions");

        public override void MnieGameProjectSetting() => Calls.Add("settings");

        public override void RegisterProcedure() => Calls.Add("procedures");

        public override void RegisterLogicCtr() => Calls.Add("controllers");

        public override void StartGame() => Calls.Add("start");
    }
}
