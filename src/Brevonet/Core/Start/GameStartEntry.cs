/*
 * Takes a game from a bare node to its first frame, in turns with the IGameStart. OnAdded applies
 * the settings and initialises the modules, and StartModules then hands over to the game's
 * InitPatchManager. The game answers with LoadingUIShow, which leads to LoadTables, and after
 * reading the tables with InitConfigOver, which leads to Begin. Meanwhile OnFrame updates nothing
 * at first, then only the ResourcesModule, and from Begin on all modules.
 */
using System.Globalization;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

/// <summary>Starts the framework, and a game whose tables, procedures and controllers come from the <see cref="IGameStart"/> on the same node.</summary>
public sealed class GameStartEntry : Component
{
    private static readonly PerSession<bool> IsInGame = new(() => false);

    private IGameStart _game = null!;
    private bool _isLoading;
    private bool _isStarted;

    /// <summary>Changes of focus are only announced while this is true.</summary>
    public static bool EnterGame { get => IsInGame.Value; set => IsInGame.Value = value; }

    public bool isShowInitGameLog { get; set; } = true;
    public string AppName { get; set; } = "";
    public int gameId { get; set; }
    public LocalELangLibrary langLibrary { get; set; } = LocalELangLibrary.ZH_CN;
    public ELangType appDefaultLangType { get; set; }
    public bool m_Fastmode { get; set; } // without data models and controllers
    public IGameStart? GameStart { get; set; } // null: the one on the same node
    public bool IsConfigLoaded { get; private set; }

    /// <summary>
    /// Reached through IGameStart.LoadingUIShow. The tables arrive in a callback, and the start
    /// goes on only when the game calls InitConfigOver.
    /// </summary>
    internal void LoadTables()
    {
        Tell("LoadingUIOpen");
        SDKToolManager.Instance.EngineGameStart_Override();
        ResLoadHelper.LoadAsset("data/config", tables =>
        {
            Tell("ConfigLoadOver");
            _game.InitConfig(tables);
        });
    }

    internal void Begin()
    {
        IsConfigLoaded = true;
        Tell("开始初始化进游戏前的逻辑");
        if (AppSetting.IsGameColletion)
            UsePresets();
        // The game's own settings come after the shared presets, so a game that sets another
        // gravity, for example, keeps it.
        _game.SetLayerCollisionMatrix();
        _game.MnieGameProjectSetting();
        _game.RegisterProcedure();
        _game.RegisterLogicCtr();
        AudioManager.Instance.InitAudioManager();
        // Follows RegisterLogicCtr, so the game's controllers are registered by now. Fast mode
        // passes false.
        GameFrameEntry.GetModule<MineGameLogicModule>().InitCtrl(!m_Fastmode);
        // Together with the next line, this switches OnFrame from the ResourcesModule alone to all
        // modules.
        _isLoading = false;
        _isStarted = true;
        Tell("开始游戏");

        AppInfoManager.Instance.SetGameId(gameId);
        GameFrameEntry.CommonSettings();
        ReportManager.Instance.StartMineGame();
        MsgDispatcher.AddEventListener(GlobalEventType.ExitGame, TearDown);
        _game.StartGame();
    }

    protected override void OnAdded()
    {
        // A GameStart set by the caller wins over one on the node. Without either, the start ends
        // here: no module is initialised and OnFrame has nothing to update.
        if ((GameStart ?? Node.Get<IGameStart>()) is not { } game)
        {
            CLog.Error("游戏启动失败，缺少游戏启动入口脚本");
            return;
        }

        _game = game;
        _game.Entry = this;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        // The settings below need the SDK.
        VyrSDKManager.InitSDK();
        BrevonetHost.Init();
        // In a collection the shared values replace those set on this component. This must precede
        // the next line, which passes AppName on.
        if (AppSetting.IsGameColletion)
            (AppName, appDefaultLangType, langLibrary) = (GlobalData.MineAppName, GlobalData.appDefaultLangType, GlobalData.localELangLibrary);
        AppSetting.MineGameName = AppName;
        // The entry must outlive the scene it was added to, because its OnFrame drives the
        // modules.
        Node.SetParent(Stage.Lasting);
        UserDataPrefs.OnInit();
        App.FocusChanged += ChangeFocus;
        InitializeModules();
    }

    protected override void OnFrame(float delta)
    {
        if (_isLoading)
            GameFrameEntry.ResourcesModuleUpdate(Clock.Delta, Clock.RealDelta);
        // Not an else: if Begin runs inside the call above, the full update follows in the same
        // frame.
        if (_isStarted)
            GameFrameEntry.Update(Clock.Delta, Clock.RealDelta);
    }

    protected override void OnRemoved() => App.FocusChanged -= ChangeFocus;

    // The settings that all games of a collection share.
    private static void UsePresets()
    {
        Physics.Gravity = new System.Numerics.Vector3(0, -9.81f, 0);
        Quality.Level = QualityLevel.Low;
    }

    private static void Initialize<T>(Action? done = null) where T : GameFrameModule, new() =>
        GameFrameEntry.Initialize(GameFrameEntry.GetModule<T>(), done);

    /// <summary>
    /// The nesting sets the order: a callback runs once its module has reported, so UIModule waits
    /// for AssetbundleModule, and that for VersionMondule. Modules without a callback are begun but
    /// not waited for. StartModules hangs on the last one, by which time all the others have been
    /// created and get their Start call.
    /// </summary>
    private void InitializeModules() => Initialize<VersionMondule>(() =>
    {
        Tell("VersionMondule初始化完成");
        Initialize<AssetbundleModule>(() =>
        {
            Tell("资源模块初始化完成");
            Initialize<ResourcesModule>();
            Initialize<UIModule>(() =>
            {
                Tell("UI模块初始化完成，开始初始化其他次级模块");
                Initialize<LangModule>();
                Initialize<FsmManager>();
                Initialize<MineGameLogicModule>();
                Initialize<TimeModule>();
                Initialize<EffectModule>();
                Initialize<ObjectPoolManager>();
                Initialize<ProcedureManager>(StartModules);
            });
        });
    });

    private void StartModules()
    {
        // Must come before the loading phase, since ResourcesModuleUpdate does nothing until the
        // modules are marked as started.
        GameFrameEntry.Start();
        Tell("核心模块初始化完成");
        GamePath.Instance.FindMineGamePath();
        _isLoading = true;
        GameFrameEntry.GetModule<LangModule>().SetLocalLangLibrary(langLibrary, appDefaultLangType);
        // Hands control to the game, so language and paths are set before it. Nothing more happens
        // here until the game calls LoadingUIShow.
        _game.InitPatchManager();
    }

    private static void ChangeFocus(bool hasFocus) => GameFrameEntry.TellFocus(hasFocus, EnterGame);

    private void TearDown(object[] args)
    {
        GameFrameEntry.ReleaseGame(Node);
        EnterGame = false;
    }

    private void Tell(string progress)
    {
        if (isShowInitGameLog)
            CLog.Log(progress);
    }
}
