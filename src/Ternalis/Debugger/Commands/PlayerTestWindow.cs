using Brevonet;
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

/// <summary>The player's level and what he owns.</summary>
public sealed class PlayerTestWindow : ScrollableDebuggerWindowBase
{
    private const float StepWidth = 80;
    private const float StepHeight = 34;
    private const float HalfAnHour = 1800;

    private static readonly int[] Levels = [-10, -1, 1, 10];
    private static readonly int[] Coins = [-100, 100, 10000];
    private static readonly int[] Few = [-1, 1, 10];

    private static readonly PropType[] Props = [PropType.MAGNET, PropType.CLOCK, PropType.ICE, PropType.NOTICE, PropType.BACK, PropType.Fan, PropType.Thunder];

    private static GameModel Player => Models.Get<GameModel>();

    protected override void DrawScrollableContent()
    {
        if (!MineGameMain.EnterGame)
            return;
        BeginSection("Player");
        if (DrawSteps("Level", Player.CurLevel, Levels) is var level && level != Player.CurLevel)
            SetLevel(Math.Max(1, level));
        if (DebugGui.Button("Play this level"))
            TestCommands.StartLevel($"{Player.CurLevel}");
        Player.Coins = DrawSteps("Coins", Player.Coins, Coins);
        Player.HpValue = DrawSteps("Lives", Player.HpValue, Few);
        if (DebugGui.Button("Endless lives for half an hour"))
            Player.AddInfiniteHp(HalfAnHour);
        EndSection();

        BeginSection("Props");
        foreach (var prop in Props)
        {
            var count = Player.GetPropCount(prop);
            if (DrawSteps($"{prop}", count, Few) is var wanted && wanted != count)
                Player.AddProp((int)prop, wanted - count);
        }
        if (DebugGui.Button("Plenty of everything"))
            TestCommands.GivePlenty();
        if (DebugGui.Button("Nothing at all"))
            TestCommands.TakeEverything();
        EndSection();
    }

    /// <returns>The value that the tester wants, never below 0.</returns>
    private static int DrawSteps(string title, int value, int[] steps)
    {
        DebugGui.BeginRow();
        DebugGui.Text($"{title}: {value}", TitleWidth, StepHeight);
        foreach (var step in steps)
            if (DebugGui.Button($"{step:+0;-0}", StepWidth, StepHeight))
                value = Math.Max(0, value + step);
        DebugGui.EndRow();
        return value;
    }

    private static void SetLevel(int level)
    {
        Player.CurLevel = level;
        GameFrameEntry.GetModule<UIModule>().Refresh<MainMenuUI>();
    }
}
