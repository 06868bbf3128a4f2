/*
 * Takes the game from registering the framework's modules to its first procedure. Begin reads the
 * config tables, so it has to wait until LoadTables calls back. While the tables load, a timer
 * decides whether a loading screen is needed. EnterFirstProcedure then hands control to the
 * procedures, starting with ProcedurePreLoad.
 */
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

// The steps from starting the framework to the first screen.
internal static class GameStart
{
    private const float QuickStart = 0.8f;

    // The main package, and two with parts shared by all others. They load in the background.
    private static readonly string[] SharedPackages = ["Common", "UIPublic", "Main"];

    /// <summary>
    /// The calls are made for their effect, and the results are dropped. Begin and
    /// EnterFirstProcedure fetch the modules they need again by type.
    /// </summary>
    public static void RegisterModules()
    {
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        GameFrameEntry.GetModule<UIModule>();
        GameFrameEntry.GetModule<TimeModule>();
        GameFrameEntry.GetModule<LangModule>();
        GameFrameEntry.GetModule<RedDotModule>();
        GameFrameEntry.GetModule<EffectModule>();
        GameFrameEntry.GetModule<FsmManager>();
        GameFrameEntry.GetModule<ProcedureManager>();
        GameFrameEntry.GetModule<MineGameLogicModule>();
        GameFrameEntry.GetModule<ObjectPoolManager>();
        NLogger.Log("模块注册完成");
    }

    /// <summary>
    /// Calls done once the config tables are initialized. The collision matrix and the shared
    /// packages aren't waited for, so done must not count on them.
    /// </summary>
    public static void LoadTables(MineGameMain game, Action done)
    {
        Texts.SetLocalLangLibrary(game.langLibrary, game.appDefaultLangType);
        NLogger.Log("LoadingUIOpen");
        SDKToolManager.Instance.EngineGameStart_Override();
        // Started before the assets are requested, so that the 0.8 seconds include their loading.
        Routine.Run(CoverSlowStart, MineGameMain.Root);
        ResLoadHelper.LoadAsset("data/LayerCollisionMatrix.bytes", file => LayerCollisions.Apply((file.mainObject as TextFile)?.Text));
        ResLoadHelper.LoadAsset("data/config", tables =>
        {
            NLogger.Log("ConfigLoadOver");
            ConfigMgr.Instance.SetConfigABRes(tables);
            ConfigMgr.Instance.Initialize();
            done();
        });
        foreach (var package in SharedPackages)
            FUIManager.Instance.LoadUIPackage(package, onLoaded: null);
    }

    // Shows a loading screen if the start takes long. Otherwise the first picture is already home or the board.
    private static async Task CoverSlowStart(CancellationToken stop)
    {
        // Set by the listener and read after the wait. If home is loaded after 0.5 seconds, the
        // app appears then and no loading screen opens. If that takes 2 seconds, the loading
        // screen opens at 0.8 and the listener is already gone.
        var isReady = false;
        using var listening = new CancellationTokenSource();
        HomeMessages.Loaded.ListenUntil(listening.Token, () =>
        {
            isReady = true;
            App.Appear();
        });
        await Wait.Seconds(QuickStart, TimeKind.Always, stop);
        // Not CancelAsync: the first screen could become ready during the wait, and the loading screen would never close.
        listening.Cancel();
        if (!isReady)
        {
            NLogger.Log("OpenLoadingUI");
            LodingUI.OpenAtStart();
        }
        // Also reached after a quick start, where the listener has already called Appear, so a
        // second call must do no harm.
        App.Appear();
    }

    public static void Begin() // loads the player's progress and starts the controllers
    {
        Physics.Gravity = default; // the board sets its own
        GamePath.Instance.FindMineGamePath();
        // This scene has nothing to build, but is defined under its name like the others.
        Stage.Define(GloabalDesc.StartSceneName, static _ => { });
        Stage.Define(GloabalDesc.MatchSceneName, BoardScene.Build);
        Stage.Define(GloabalDesc.RingSceneName, RingScene.Build);
        new Node(nameof(LightManager), MineGameMain.Root).Add(new LightManager());
        new Node(nameof(AtlasLoader), MineGameMain.Root).Add(new AtlasLoader());

        var logic = GameFrameEntry.GetModule<MineGameLogicModule>();
        logic.RegisterLogicCtr(GameControl.I, false);
        logic.RegisterLogicCtr(RankControl.I, false);
        logic.RegisterLogicCtr(LoginControl.I, false);
        logic.RegisterLogicCtr(ProcessControl.I, false);
        logic.RegisterLogicCtr(GuildNetControl.I, false);
        // Needs the config tables. Without this call, the row would only be chosen at the first
        // read of procedureConfig.
        ProcessControl.I.InitProcedure();
        ConfigMgr.InitChanelData();
        // Follows the registration of the controllers. The row chosen above isn't lost if
        // ProcessControl.OnInit runs here, because that only resets the flag for the start block.
        logic.InitCtrl(true);
        AudioManager.Instance.InitAudioManager();
        Sounds.ButtonSound = AudioParams.AUDIO_BUTTON_CLICK;
        Sounds.WindowSound = AudioParams.AUDIO_OPEN_POPUP;
        ContinueRooms();
        NLogger.Log("开始游戏");
    }

    // Continues the background beside the game in wide windows.
    private static void ContinueRooms()
    {
        // The second picture continues the first one at the sides. The valance names itself and so
        // continues with its own picture, while the lights below name no second one.
        View.Surround("textures/home", "textures/home_beside");
        View.Surround("textures/loading", "textures/loading_beside");
        View.Surround("textures/theatre", "textures/theatre_beside");
        View.Surround("textures/room", "textures/room_beside");
        View.Surround("textures/valance", "textures/valance");
        foreach (var light in (string[])["textures/rays", "textures/frost_wide", "effect/glow", "effect/ring"])
            View.Surround(light);
    }

    /// <summary>
    /// The game's id, the check for a new day and the report come first, so that they are done when
    /// the first procedure starts.
    /// </summary>
    public static void EnterFirstProcedure(int gameId)
    {
        AppInfoManager.Instance.SetGameId(gameId);
        GlobalData.CheckNewDay();
        ReportManager.Instance.StartMineGame();

        var procedures = GameFrameEntry.GetModule<ProcedureManager>();
        // Registered before the start, because StartProcedure names its procedure only by type.
        procedures.Register(new ProcedurePreLoad(), new ProcedureStarGame(), new ProcedureExitGame());
        procedures.StartProcedure<ProcedurePreLoad>();
    }
}
