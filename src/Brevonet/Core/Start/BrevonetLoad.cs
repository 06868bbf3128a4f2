using Diorama;
using Diorama.Scenes;
using VyrSDK;

namespace Brevonet;

/// <summary>The scene between two games: it ends what is left of the last one, then opens the menu of games or starts the next one.</summary>
public sealed class BrevonetLoad : Component
{
    public const string SceneName = "BrevonetLoad";

    // The name that stands for "no game".
    private const string NoGame = "-1";

    // If the app starts with this scene, it waits until the device names the game.
    private static readonly PerSession<bool> IsFirstEntry = new(() => true);

    private ModuleStart? _modules;
    private bool _hasBegun;

    internal static void Open()
    {
        Stage.Define(SceneName, static root => root.Add(new BrevonetLoad()));
        Stage.Open(SceneName).Watch(SceneName);
    }

    protected override void OnAdded() => GameFrameEntry.HaveModule<UIModule>()?.CloseAllNow();

    protected override void OnStart()
    {
        VyrSDKManager.Instance.AdddStartGameAction(Begin);
        CLog.Log("进入到BrevonetLoad场景");
        var isStart = IsFirstEntry.Value && GameFrameEntry.GetAllModule().Count == 0;
        IsFirstEntry.Value = false;
        GameFrameEntry.Shutdown();

        if (GameFrameEntry.IsGoGameMenu)
            GoToMenu();
        else if (GlobalData.MineAppName != NoGame)
            Begin(GlobalData.MineAppName);
        else if (!isStart)
            OpenOther();
    }

    protected override void OnFrame(float delta)
    {
        if (_modules?.Step() != true)
            return;

        _modules = null;
        CLog.Log("模块Initialize完成");
        GameFrameEntry.Start();
        GameFrameEntry.GetModule<ResourcesModule>().LoadScene(GameConst.MineGameMainScene, null);
        GameFrameEntry.ResourcesModuleUpdate(Clock.Delta, Clock.RealDelta);
    }

    private static void OpenOther()
    {
        SDKToolManager.Instance.ShowUnionGameStatic(GlobalData.EngineType, GlobalData.GameName);
        // The last game may have been left while it was starting, still under the cover.
        TransitionAnima.Uncover();
    }

    private static void GoToMenu()
    {
        if (GlobalData.MineAppName == NoGame)
            SDKToolManager.Instance.GoUnionGameHomeStatic();
        else if (GameFrameEntry.GameMenuSceneName.Length > 0)
            Stage.Open(GameFrameEntry.GameMenuSceneName).Watch(GameFrameEntry.GameMenuSceneName);
        else
            CLog.Error("游戏菜单场景是空的");
        TransitionAnima.Uncover();
    }

    // Creates what is needed to load the game's scene. The game registers the other modules.
    private void Begin(string game)
    {
        // The device may send the request twice, or while a game is running.
        if (_hasBegun || !IsAlive)
            return;
        _hasBegun = true;
        GlobalData.MineAppName = AppSetting.MineGameName = game;
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        _modules = new ModuleStart();
    }
}
