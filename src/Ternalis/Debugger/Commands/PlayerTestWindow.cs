/*
 * Changes the player's level, coins, lives and props in steps. DrawSteps draws a row for one value
 * and gives the new total, not the step, to a callback, which writes it in the way that value
 * needs. Values are read again at each draw, so the rows follow changes made elsewhere.
 */
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

public sealed class PlayerTestWindow : ScrollableDebuggerWindowBase
{
    private const float StepWidth = 80;
    private const float StepHeight = 34;
    private const float HalfAnHour = 1800;

    private static readonly int[] Levels = [-10, -1, 1, 10];
    private static readonly int[] Coins = [-100, 100, 10000];
    private static readonly int[] Few = [-1, 1, 10];

    protected override void DrawScrollableContent()
    {
        if (!MineGameMain.EnterGame)
            return;
        BeginSection("Player");
        DrawSteps("Level", Player.CurLevel, Levels, SetLevel);
        if (DebugGui.Button("Play this level"))
            TestCommands.StartLevel($"{Player.CurLevel}");
        // Check changes a variable by reference, so the setting is copied out and written back
        // when Check returns true.
        var hasKeys = MineGameConst.Instance.IsTest;
        if (DebugGui.Check("Level keys: Space clears, O hurries, V wins", ref hasKeys))
            MineGameConst.Instance.IsTest = hasKeys;
        DrawSteps("Coins", Player.Coins, Coins, static coins => Player.Coins = coins);
        DrawSteps("Lives", Player.HpValue, Few, static lives => Player.HpValue = lives);
        if (DebugGui.Button("Endless lives for half an hour"))
            Player.AddInfiniteHp(HalfAnHour);
        EndSection();

        BeginSection("Props");
        foreach (var prop in HelperKind.All.Select(static kind => kind.Prop))
        {
            var count = Player.GetPropCount(prop);
            // AddProp takes a difference, so the wanted total is turned back into one: with 3
            // owned and a step of -1, wanted is 2 and -1 is added.
            DrawSteps($"{prop}", count, Few, wanted => Player.AddProp((int)prop, wanted - count));
        }
        if (DebugGui.Button("Plenty of everything"))
            TestCommands.GivePlenty();
        if (DebugGui.Button("Nothing at all"))
            TestCommands.TakeEverything();
        EndSection();
    }

    private static void DrawSteps(string title, int value, int[] steps, Action<int> change)
    {
        DebugGui.BeginRow();
        DebugGui.Text($"{title}: {value}", TitleWidth, StepHeight);
        // The total stops at 0: 50 coins and a step of -100 give 0. The format shows the sign of a
        // step, as in +10.
        foreach (var step in steps)
            if (DebugGui.Button($"{step:+0;-0}", StepWidth, StepHeight))
                change(Math.Max(0, value + step));
        DebugGui.EndRow();
    }

    private static void SetLevel(int level)
    {
        // Levels start at 1, while DrawSteps lets 0 through: from level 5 a step of -10 arrives as
        // 0 and becomes 1.
        Player.CurLevel = Math.Max(1, level);
        Windows.Refresh<MainMenuUI>();
    }
}
