using System.Globalization;
using Diorama;
using Diorama.Scenes;
using VyrSDK;
using VyrSDK.Permission;

namespace Brevonet;

public static partial class GameFrameEntry
{
    private const float DefaultScreenDpi = 96;

    private const int ThisEngine = 1;

    private static readonly PerSession<int> HomeVisits = new(() => 0);
    private static readonly PerSession<(string Scene, bool IsNext)> Menu = new(() => ("", false)); // no scene: the program has no menu of games

    public static string GameMenuSceneName { get => Menu.Value.Scene; set => Menu.Value = Menu.Value with { Scene = value }; }
    public static bool IsGoGameMenu { get => Menu.Value.IsNext; set => Menu.Value = Menu.Value with { IsNext = value }; }

    public static bool IsPauseGame => BrevonetHost.GetInstance().State == PauseState.Pause;

    public static void PauseGame(bool pause, bool setTimeScale)
    {
        if (setTimeScale)
            Clock.Scale = pause ? 0 : 1;
        BrevonetHost.GetInstance().SetPause(pause, PauseSource.ActiveTriggerPause);
    }

    public static void TellFocus(bool hasFocus, bool isInGame)
    {
        CLog.Log($"OnApplicationFocus：{hasFocus}");
        if (isInGame) // before the start there is nothing to pause
            MsgDispatcher.SendMessage(GlobalEventType.GamePause, !hasFocus);
    }

    public static void CommonSettings()
    {
        VyrSDKManager.InitSDK();
        TakeDpi();
        // Unsubscribed first, because every game of this program runs this code.
        View.Resized -= TakeDpi;
        View.Resized += TakeDpi;
        App.TargetFps = AppSetting.GameFrameRate;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        AdsManager.Instance.GameName = $"{AppSetting.MineGameName},{AppSetting.mineGameModelName}";

        var isLogOn = !GlobalData.IsReleaseVersion || SDKToolManager.Instance.IsSupportLogStatic();
        CLog.SetIsShowLog(isLogOn);
        if (isLogOn && GlobalData.IsReleaseVersion)
        {
            SDKToolManager.Instance.ShowToast("警告：正式包开启了日志");
            ReportManager.Instance.ReportGMLogOpen();
        }
    }

    // The window may not be open yet, and can move to another screen later.
    private static void TakeDpi() => Utility.Converter.ScreenDpi = View.Dpi > 0 ? View.Dpi : DefaultScreenDpi;

    /// <summary>Must be called each time the home window is shown; the SDK may then ask the player for something.</summary>
    public static void EnterHomeUI()
    {
        PermissionMgr.TryRequestPermission(++HomeVisits.Value, (float)Clock.RealNow);
        AppUserManager.Instance.ShowUpdateDalogStatic();
    }

    public static void StartGame(string appName, string gameMenuScene) => TransitionAnima.I.Hide(() =>
    {
        if (!string.IsNullOrEmpty(gameMenuScene))
            GameMenuSceneName = gameMenuScene;
        AdsManager.Instance.HideBanner();
        Leave(appName, toMenu: false);
    });

    public static void BackToGameGameMenu() => TransitionAnima.I.Hide(() =>
    {
        AdsManager.Instance.HideBanner();
        Leave(SDKToolManager.IsGameHomeEngine ? "0" : "-1", toMenu: true);
    });

    public static void StartOtherEngineGame(int engineType, string gameName)
    {
        if (engineType == ThisEngine)
        {
            CLog.Error($"'{gameName}' is a game of this engine: start it with {nameof(StartGame)}.");
            return;
        }

        (GlobalData.EngineType, GlobalData.GameName) = (engineType, gameName);
        Leave("-1", toMenu: false);
    }

    /// <summary>Ends a game after it has been saved. Call <see cref="Shutdown()"/> afterwards to end its modules.</summary>
    public static void ReleaseGame(Node game)
    {
        CLog.Log("客户端逻辑退出完成，开始释放资源");
        AudioManager.Instance.Destroy();
        IapManager.Instance.CloseIapProcedure();
        game.Destroy();
        UpdateManager.Instance.Node.Destroy();
        UserDataPrefs.OnSave();
        MsgDispatcher.ClearEvent();
    }

    private static void Leave(string nextGame, bool toMenu)
    {
        MsgDispatcher.SendMessage(GlobalEventType.ReadyExitGame);
        IsGoGameMenu = toMenu;
        GlobalData.MineAppName = nextGame;
        BrevonetLoad.Open();
    }

    private static void CleanUpProcess()
    {
        // The next game must not start paused.
        PauseGame(false, setTimeScale: true);
        ConfigRead.IsUserJsonUtility = false;
        InputManager.Instance.Shutdown();
        // The next game declares its own permissions.
        PermissionMgr.ClearRequests();
    }
}
