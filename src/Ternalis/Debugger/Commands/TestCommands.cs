/*
 * Offers the testers' commands on two panels, the reporter's tab and the console's GM page. Each
 * command gets the text typed there and reads its own arguments from it. The test windows call
 * some of the methods directly.
 */
using System.Text.RegularExpressions;
using Brevonet;
using Brevonet.Console;
using Ternalis;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace CommonGameModule.Debugger;

public static partial class TestCommands
{
    public static readonly Message<object> LevelChosen = new(GameEvent.TEST_STARTGAME); // a level's number, possibly as text

    private const int Plenty = 999999;
    private const int ManyLives = 10;
    private const string DebugModeText = "EnterDebugMode SetAppDebugStatic(1)";

    /// <summary>
    /// The delegates are kept here, so both panels get the same ones. A panel knows a function by
    /// its callback and refuses one it already has.
    /// </summary>
    private static readonly (string Name, Action<string> Run)[] OnBothPanels =
    [
        (GloabalDesc.自定义方法, GmReflection.GmStrParse),
        (GloabalDesc.跳关, JumpToLevel),
        (GloabalDesc.添加道具标题, AddProp),
        (GloabalDesc.进入调试模式, EnterDebugMode),
    ];

    private static readonly (string Name, Action<string> Run)[] OnReporter =
    [
        (GloabalDesc.开审核, static _ => Player.DesignMode = false),
        (GloabalDesc.关审核, static _ => Player.DesignMode = true),
        (GloabalDesc.清空货币, static _ => TakeEverything()),
        (GloabalDesc.很多道具, static _ => GivePlenty()),
        (GloabalDesc.增加金币, AddCoins),
    ];

    public static void Register() // once per game; does nothing in release builds
    {
        if (DebuggerSystem.I is null)
            return;
        // Must come first: the tab looks for a reporter when it is first used and takes no
        // functions without one.
        Reporter.Open();
        foreach (var (name, run) in OnBothPanels)
            ReportExtensionGameCustom.AddFunction(name, run);
        foreach (var (name, run) in OnBothPanels)
            DebugCostomControl.AddFunction(name, run);
        foreach (var (name, run) in OnReporter)
            ReportExtensionGameCustom.AddFunction(name, run);
    }

    public static bool StartLevel(string text) // false if the level doesn't exist
    {
        // Checked before anything changes: "abc", 0 and -3 leave the player's level and the
        // running game alone.
        if (!int.TryParse(text, out var level) || level < 1)
            return false;
        // Set before the start, because the calls below aren't given a level.
        Player.CurLevel = level;
        // Otherwise the ring level would just restart.
        if (GameControl.I is { SceneState: SceneState.Game, GameType: GameType.Ring })
            GameControl.I.GoBackHomeUI(false);
        // They would cover the new level.
        Windows.Close<GameStarUI>();
        Windows.Close<FreeMagnetUI>();
        // The scene is read again here, since the way home from a ring level may have changed it.
        if (GameControl.I.SceneState == SceneState.Game)
            GameControl.I.RestartGame(checkHp: false);
        else
            GameControl.I.StartGame();
        return true;
    }

    /// <summary>
    /// Only chooses the ring level; the caller has to start the game afterwards, as WindowOpener
    /// does.
    /// </summary>
    public static void OpenRingLevel(int ringLevel) // as winning a level before it does
    {
        Rings.CanChangeLevel = true;
        Rings.ApplyRingLevel(new LevelsAConfig { RingLevel = ringLevel });
    }

    public static void TakeEverything()
    {
        // Takes off what is owned: a count of 7 is changed by -7.
        foreach (var prop in Player.OwnedProps)
            Player.AddProp(prop.PropId, -prop.Count);
        Player.Coins = 0;
        Player.Infinite_HP_Value = "";
        Player.HpValue = 0;
    }

    public static void GivePlenty()
    {
        // Props are added to those owned, 999999 of each kind at every call, while lives are set
        // to 10. ICE is left out.
        foreach (var helper in HelperKind.All.Where(static kind => kind.Prop != PropType.ICE))
            Player.AddProp((int)helper.Prop, Plenty);
        Player.HpValue = ManyLives;
        Player.CoinChange(true, Plenty);
    }

    private static void JumpToLevel(string text)
    {
        // The message appears only if the level was accepted.
        if (StartLevel(text))
            Toast.Instance.Show($"已跳到{text}关");
    }

    private static void AddProp(string text)
    {
        // Needs two whole numbers, the prop's id and the count; further parts are ignored, so "3
        // 10 x" reads as 10 of prop 3.
        if (Blanks().Split(text) is [var first, var second, ..] && int.TryParse(first, out var id) && int.TryParse(second, out var count))
        {
            NLogger.Log($"[ProcedureStarGame AddItem] {id} {count}");
            Player.AddProp(id, count);
        }
        Toast.Instance.Show("Purchase Successful");
    }

    private static void AddCoins(string text)
    {
        // Text that isn't a whole number changes nothing.
        if (int.TryParse(text, out var count))
            Player.CoinChange(true, count);
    }

    /// <summary>
    /// Needs no argument; the parameter is there because the panels call every function with the
    /// typed text.
    /// </summary>
    private static void EnterDebugMode(string text)
    {
        Toast.Instance.Show(DebugModeText);
        SDKToolManager.Instance.SetAppDebugStatic(1);
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();
}
