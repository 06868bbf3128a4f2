using Brevonet;
using Brevonet.Console;
using CommonGameModule;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

/// <summary>Starts the framework and the game, and updates both.</summary>
public sealed class MineGameMain : Component
{
    // Read first, because most players start at home and its pictures take the longest to load.
    public const string FirstLayout = "ui/minegamemain/mainmenuui";

    private static readonly PerGame<bool> IsInGame = new(() => false);

    private static readonly PerGame<Node?> Running = new(() => null);

    private ModuleStart? _modules;
    private bool _isStarted;

    public static bool EnterGame { get => IsInGame.Value; set => IsInGame.Value = value; } // at home or at the board

    public string AppName { get; init; } = "Ternalis";
    public int gameId { get; init; } = 3101; // in reports and services

    // Supported languages and the fallback. The project's settings can override them.
    public LocalELangLibrary langLibrary { get; init; } = LocalELangLibrary.EN;
    public ELangType appDefaultLangType { get; init; } = ELangType.EN;

    public static Node Root => Running.Value.OrNull() ?? Stage.Lasting; // for nodes that outlive scenes and are removed when the game ends

    public static void Boot() // in the first frame
    {
        // The menu of games starts the game with this scene.
        Stage.Define(GameConst.MineGameMainScene, static _ => Boot());
        var game = new MineGameMain();
        Running.Value = new Node(game.AppName, Stage.Lasting);
        Running.Value.Add(game);
    }

    protected override void OnAdded()
    {
        AppBuildVersion.ShowAppBuildVersion();
        APPInfo.InitializeApp();
        AppSetting.MineGameName = AppName;
        // Home and the board decide what the back key does. Before that, there is nothing to leave.
        VyrSDKManager.Instance.IsIgnoreBackKey = true;
        GameFrameEntry.CommonSettings();
        DebuggerSystem.Open();
        NLogger.Log($"进入到小游戏场景:{AppSetting.MineGameName}");
        UserDataPrefs.OnInit();
        GameStart.RegisterModules();
        GameWords.Teach();
        AppUserManager.Instance.AntiAddiction = AntiAddiction.Create;
        _modules = new ModuleStart();

        App.FocusChanged += ChangeFocus;
        FrameMessages.Left.Listen(TearDown);
        TestCommands.LevelChosen.Listen(static level => TestCommands.StartLevel($"{level}"));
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

    private static void ChangeFocus(bool hasFocus) => GameFrameEntry.TellFocus(hasFocus, EnterGame);

    private void FinishModules()
    {
        _modules = null;
        NLogger.Log("模块Initialize完成");
        GameFrameEntry.Start();
        GameStart.LoadTables(this, () =>
        {
            GameStart.Begin();
            _isStarted = true;
            GameStart.EnterFirstProcedure(gameId);
            Routine.Run(SaveNotice.Show, this);
        });
    }

    private void TearDown()
    {
        GameControl.I.Run.End();
        GameFrameEntry.ReleaseGame(Node);
        EnterGame = false;
    }
}
