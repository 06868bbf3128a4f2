using Brevonet;
using Brevonet.Console;
using CommonGameModule;
using Diorama;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

/// <summary>The game as a whole: brings up the framework and then the game itself, and keeps both going.</summary>
public sealed class MineGameMain : Component
{
    private const string GameName = "Ternalis";

    /// <summary>Most players begin at home. Its pictures take longest, so they are read before anything else.</summary>
    public const string FirstLayout = "ui/minegamemain/mainmenuui";

    private static readonly PerSession<bool> IsInGame = new(() => false);

    private ModuleStart? _modules;
    private bool _isStarted;

    /// <summary>The player is in the game, at home or at the board.</summary>
    public static bool EnterGame { get => IsInGame.Value; set => IsInGame.Value = value; }

    /// <summary>Call it in the first frame.</summary>
    public static void Boot() => new Node(GameName, Stage.Lasting).Add(new MineGameMain());

    protected override void OnAdded()
    {
        AppBuildVersion.ShowAppBuildVersion();
        APPInfo.InitializeApp();
        AppSetting.MineGameName = GameName;
        GameFrameEntry.CommonSettings();
        NLogger.Log($"进入到小游戏场景:{AppSetting.MineGameName}");
        UserDataPrefs.OnInit();
        GameStart.RegisterModules();
        AppUserManager.Instance.AntiAddiction = AntiAddiction.Create;
        _modules = new ModuleStart();

        App.FocusChanged += ChangeFocus;
        MsgDispatcher.AddEventListener(GlobalEventType.ExitGame, TearDown);
    }

    protected override void OnFrame(float delta)
    {
        if (_modules?.Step() == true)
            FinishModules();

        if (!_isStarted)
        {
            GameFrameEntry.ResourcesModuleUpdate(Clock.Delta, Clock.RealDelta);
            return;
        }
        GameFrameEntry.Update(Clock.Delta, Clock.RealDelta);
        TimeUtil.Update(Clock.RealNow);
    }

    protected override void OnRemoved() => App.FocusChanged -= ChangeFocus;

    private static void ChangeFocus(bool hasFocus)
    {
        NLogger.Log($"OnApplicationFocus：{hasFocus}");
        // The video may have begun after the focus was lost: then it still has to be heard that it is back.
        if (EnterGame && (hasFocus || !GlobalData.IsLookVideo))
            MsgDispatcher.SendMessage(GlobalEventType.GamePause, !hasFocus);
    }

    private void FinishModules()
    {
        _modules = null;
        NLogger.Log("模块Initialize完成");
        GameFrameEntry.Start();
        GameStart.LoadTables(() =>
        {
            GameStart.Begin();
            _isStarted = true;
            GameStart.EnterFirstProcedure();
        });
    }

    private void TearDown(object[] args)
    {
        NLogger.Log("客户端逻辑退出完成，开始释放资源");
        AudioManager.Instance.Destroy();
        IapManager.Instance.CloseIapProcedure();
        Node.Destroy();
        MsgDispatcher.ClearEvent();
        EnterGame = false;
    }
}
