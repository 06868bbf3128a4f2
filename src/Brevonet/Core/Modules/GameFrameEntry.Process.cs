using System.Globalization;
using Diorama;
using Diorama.Scenes;
using VyrSDK;
using VyrSDK.Permission;

namespace Brevonet;

/// <summary>Beside the modules: common settings, the pause that the game itself asks for, and leaving for another game.</summary>
public static partial class GameFrameEntry
{
    private const float DefaultScreenDpi = 96;

    private const int ThisEngine = 1;

    private static readonly PerSession<int> HomeVisits = new(() => 0);
    private static readonly PerSession<(string Scene, bool IsNext)> Menu = new(() => ("", false));

    /// <summary>The scene of a game menu within this program; empty: there is none.</summary>
    public static string GameMenuSceneName { get => Menu.Value.Scene; set => Menu.Value = Menu.Value with { Scene = value }; }

    /// <summary>The way leads to the menu of games, not into a game.</summary>
    public static bool IsGoGameMenu { get => Menu.Value.IsNext; set => Menu.Value = Menu.Value with { IsNext = value }; }

    public static bool IsPauseGame => BrevonetHost.GetInstance().State == PauseState.Pause;

    public static void PauseGame(bool pause, bool setTimeScale)
    {
        if (setTimeScale)
            Clock.Scale = pause ? 0 : 1;
        BrevonetHost.GetInstance().SetPause(pause, PauseSource.ActiveTriggerPause);
    }

    /// <summary>Tells the game that the player looks away or comes back, also during a video. <see cref="AutoSave"/> saves by itself then.</summary>
    /// <param name="isInGame">Before that there is nothing to pause.</param>
    public static void TellFocus(bool hasFocus, bool isInGame)
    {
        CLog.Log($"OnApplicationFocus：{hasFocus}");
        if (isInGame)
            MsgDispatcher.SendMessage(GlobalEventType.GamePause, !hasFocus);
    }

    public static void CommonSettings()
    {
        VyrSDKManager.InitSDK();
        TakeDpi();
        // Unsubscribed first, because each game of this program runs through here.
        View.Resized -= TakeDpi;
        View.Resized += TakeDpi;
        App.TargetFps = AppSetting.GameFrameRate;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        AdsManager.Instance.GameName = $"{AppSetting.MineGameName},{AppSetting.mineGameModelName}";

        var isLogOn = !GlobalData.IsReleaseVersion || SDKToolManager.Instance.IsSupportLogStatic();
        CLog.SetIsShowLog(isLogOn);
        if (isLogOn && GlobalData.IsReleaseVersion)
            ReportManager.Instance.ReportGMLogOpen();
    }

    /// <summary>The window may still be opening, and go to another screen later.</summary>
    private static void TakeDpi() => Utility.Converter.ScreenDpi = View.Dpi > 0 ? View.Dpi : DefaultScreenDpi;

    /// <summary>Call it each time the home window is shown: the device services may then ask for something that is due.</summary>
    public static void EnterHomeUI()
    {
        PermissionMgr.TryRequestPermission(++HomeVisits.Value, (float)Clock.RealNow);
        AppUserManager.Instance.ShowUpdateDalogStatic();
    }

    /// <summary>Leaves the present game for another one of this program.</summary>
    /// <param name="gameMenuScene">Where that game's way back leads; empty: as before.</param>
    public static void StartGame(string appName, string gameMenuScene) => TransitionAnima.I.Hide(() =>
    {
        if (!string.IsNullOrEmpty(gameMenuScene))
            GameMenuSceneName = gameMenuScene;
        AdsManager.Instance.HideBanner();
        Leave(appName, toMenu: false);
    });

    /// <summary>Leaves the present game for the menu of games.</summary>
    public static void BackToGameGameMenu() => TransitionAnima.I.Hide(() =>
    {
        AdsManager.Instance.HideBanner();
        Leave(SDKToolManager.IsGameHomeEngine ? "0" : "-1", toMenu: true);
    });

    /// <summary>Leaves the present game for one that another engine runs.</summary>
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

    /// <summary>Ends a game that has been saved. Its modules follow with <see cref="Shutdown()"/>.</summary>
    /// <param name="game">Holds the game's entry.</param>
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
        // The next game doesn't begin in the pause of the last one.
        PauseGame(false, setTimeScale: true);
        ConfigRead.IsUserJsonUtility = false;
        InputManager.Instance.Shutdown();
        // The next game declares anew what it wants to ask the player for.
        PermissionMgr.ClearRequests();
    }
}
