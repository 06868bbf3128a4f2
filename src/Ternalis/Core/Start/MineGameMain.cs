/*
 * Starts the game in stages and then drives it frame by frame. OnAdded prepares the host,
 * registers the modules and creates a ModuleStart, which OnFrame steps until it reports true.
 * StartModules then requests the config tables, and their callback StartGame sets up config,
 * scenes, controllers and procedures. Until that callback sets _isStarted, OnFrame updates just
 * the resources module, afterwards the framework and the clock. An ExitGame message saves the
 * player's data and destroys the node.
 */
using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Bodies;
using Diorama.Scenes;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>The game as a whole: starts the framework's modules one after another, then the game itself, and keeps both going.</summary>
public sealed class MineGameMain : Component
{
    private const string GameName = "Ternalis";
    private const string Tables = "data/config";

    private static readonly PerSession<bool> IsInGame = new(() => false);

    /// <summary>
    /// Null once the modules are ready, which keeps StartModules from running a second time.
    /// </summary>
    private ModuleStart? _modules;
    private bool _isStarted;

    /// <summary>The player is in the game, at home or at the board.</summary>
    public static bool EnterGame { get => IsInGame.Value; set => IsInGame.Value = value; }

    /// <summary>Call it in the first frame.</summary>
    public static void Boot() => new Node(GameName, Stage.Lasting).Add(new MineGameMain());

    protected override void OnAdded()
    {
        BrevonetHost.Init();
        AppSetting.MineGameName = GameName;
        GameFrameEntry.CommonSettings();
        NLogger.Log($"进入到小游戏场景:{AppSetting.MineGameName}");
        UserDataPrefs.OnInit();
        RegisterModules();
        _modules = new ModuleStart();

        App.FocusChanged += ChangeFocus;
        MsgDispatcher.AddEventListener(GlobalEventType.ExitGame, TearDown);
    }

    protected override void OnFrame(float delta)
    {
        if (_modules?.Step() == true)
        {
            _modules = null;
            StartModules();
        }

        if (_isStarted)
        {
            GameFrameEntry.Update(Clock.Delta, Clock.RealDelta);
            TimeUtil.Update(Clock.RealNow);
        }
        else
        {
            // Loading has to go on before the start: the tables are requested in StartModules, and
            // _isStarted is set only in their callback.
            GameFrameEntry.ResourcesModuleUpdate(Clock.Delta, Clock.RealDelta);
        }
    }

    /// <summary>
    /// Undoes the subscription of OnAdded, or App would go on calling the handler. The ExitGame
    /// listener is dropped in TearDown instead.
    /// </summary>
    protected override void OnRemoved() => App.FocusChanged -= ChangeFocus;

    private static void RegisterModules()
    {
        // The returned modules aren't used here; the calls are made to register them.
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        GameFrameEntry.GetModule<UIModule>();
        GameFrameEntry.GetModule<TimeModule>();
        GameFrameEntry.GetModule<LangModule>();
        GameFrameEntry.GetModule<EffectModule>();
        GameFrameEntry.GetModule<FsmManager>();
        GameFrameEntry.GetModule<ProcedureManager>();
        GameFrameEntry.GetModule<MineGameLogicModule>();
        GameFrameEntry.GetModule<ObjectPoolManager>();
        NLogger.Log("模块注册完成");
    }

    private void StartModules()
    {
        NLogger.Log("模块Initialize完成");
        GameFrameEntry.Start();
        GameFrameEntry.GetModule<LangModule>().SetLocalLangLibrary(LocalELangLibrary.EN, ELangType.EN);
        Physics.Gravity = default;
        ResLoadHelper.LoadAsset(Tables, StartGame);
    }

    private void StartGame(ResourcesInfo tables)
    {
        NLogger.Log("ConfigLoadOver");
        // The tables have to be in place before Initialize, and the config before the controllers
        // and procedures that follow.
        ConfigMgr.Instance.SetConfigABRes(tables);
        ConfigMgr.Instance.Initialize();
        GameFrameEntry.GetModule<UIModule>().Show<LodingUI>(0);

        GamePath.Instance.FindMineGamePath();
        GameScenes.Define();
        RegisterControllers();
        GameFrameEntry.GetModule<MineGameLogicModule>().InitCtrl(true);
        // From here on, OnFrame updates the whole framework instead of the resources module alone.
        _isStarted = true;
        NLogger.Log("开始游戏");
        GlobalData.CheckNewDay();

        var procedures = GameFrameEntry.GetModule<ProcedureManager>();
        // All three are registered before the first one starts, so that it can hand over to the
        // others.
        procedures.Register(new ProcedurePreLoad(), new ProcedureStarGame(), new ProcedureExitGame());
        procedures.StartProcedure<ProcedurePreLoad>();
    }

    private static void RegisterControllers()
    {
        var logic = GameFrameEntry.GetModule<MineGameLogicModule>();
        logic.RegisterLogicCtr(GameControl.I, false);
        logic.RegisterLogicCtr(ProcessControl.I, false);
        logic.RegisterLogicCtr(TipControl.I, false);
    }

    private static void ChangeFocus(bool hasFocus)
    {
        NLogger.Log($"OnApplicationFocus：{hasFocus}");
        // Losing focus sends true, regaining it false. Before the player is in the game, and while
        // a video is being watched, nothing is sent.
        if (EnterGame && !GlobalData.IsLookVideo)
            MsgDispatcher.SendMessage(GlobalEventType.GamePause, !hasFocus);
    }

    private void TearDown(object[] args)
    {
        NLogger.Log("客户端逻辑退出完成，开始释放资源");
        AudioManager.Instance.Destroy();
        UserDataPrefs.OnSave();
        MsgDispatcher.ClearEvent();
        EnterGame = false;
        // Comes last, because it also removes this component and with it the focus handler.
        Node.Destroy();
    }
}
