using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace Workshop.Tours;

/// <summary>A new player's first level, home, a later level that is won, and every window that can open on the way.</summary>
internal sealed class Tour(string folder)
{
    private const int Level = 12;
    private const int Coins = 1250;
    private const int Lives = 4;

    /// <summary>Long frames, for each is drawn.</summary>
    private const double Frame = 0.1;

    private static readonly Stop[] AtHome =
    [
        new("LodingUI", 0),
        new("LodingUI"),
        new("SettingUI"),
        new("GetHPUI", 0, null),
        new("GameReadyUI"),
        new("BuyPropUI", (int)PropType.Thunder, null, false),
        new("AlertUI", new DialogInfo { titleInfo = "Guild.Leave", contentInfo = "Guild.LeaveText", onSure = static () => { }, onCancel = static () => { } }),
        new("CommonRewardUI", Rewards([2001, 50], [3001, 1], [3005, 2], [3006, 1])),
    ];

    private static readonly Stop[] InLevel =
    [
        new("AttachTipUI", new Vector3(-3.9f, -7.86f, 0), 1f, "Clears 3 toys at once!", static () => { }),
        new("GameSettingUI"),
        new("GameMaskUI"),
        new("StayQuitUI"),
        new("BuyPropUI", (int)PropType.NOTICE, null, true),
        new("TimeoutUI"),
        new("BackHoldUI"),
        new("LoseUI", static () => { }),
        new("FreeMagnetUI"),
    ];

    private int _count;

    private static GameModel Player => Models.Get<GameModel>();

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    public void Walk()
    {
        UntilPlaying();
        Shoot("level-1", 4);

        Player.CurLevel = Level;
        Player.Coins = Coins;
        Player.HpValue = Lives;
        Player.MagnetTipBool = Player.ClockTipBool = true;
        GameControl.I.GoBackHomeUI(false);
        Until(() => Windows.GetUI<MainMenuUI>()?.Await().IsCompleted == true && GameControl.I.GetGameState() == nameof(GamePrepareState));
        Shoot("home", 3);
        Visit(AtHome);
        Toast.Instance.Show("Lack of gold");
        Player.AddInfiniteHp(3600);
        Shoot("toast", 1.5);

        GameControl.I.StartGame();
        UntilPlaying();
        Shoot("level", 4);
        Visit(InLevel);
        GameControl.I.OnGameSuccess();
        Shoot("win", 3);
    }

    private static List<BaseConfig.ListArrayInt> Rewards(params int[][] rewards) => [.. rewards.Select(reward => new BaseConfig.ListArrayInt { datas = reward })];

    private static void UntilPlaying() => Until(() => MineGameMain.EnterGame && GameControl.I.GameState == GameState.Gaming && Windows.GetUI<GamePlayUI>() is not null && Windows.GetUI<LodingUI>() is null);

    private static void Until(Func<bool> done)
    {
        if (!App.AdvanceUntil(done))
            throw new TimeoutException("The game doesn't get on:\n" + Pilot.Dump());
    }

    private void Visit(Stop[] stops)
    {
        foreach (var stop in stops)
            Visit(stop);
    }

    /// <summary>Shoots a window, and closes it behind the game's back, so that nothing comes of it.</summary>
    private void Visit(Stop stop)
    {
        if (WindowClasses.All.FirstOrDefault(type => type.Name == stop.Window) is not { } type)
        {
            Console.Error.WriteLine($"There is no {stop.Window} yet.");
            return;
        }
        var window = Windows.Open(type.Namespace!, type.Name, stop.Arguments)!;
        var opening = window.Await();
        Until(() => opening.IsCompleted);
        if (window.IsClosing)
            return;
        Shoot(stop.Window.ToLowerInvariant(), 1.5);
        Windows.CloseForName(stop.Window);
        App.Advance(0.5, Frame);
    }

    private void Shoot(string name, double patience)
    {
        App.Advance(patience, Frame);
        Photo.Take(Path.Combine(folder, $"{++_count:00}-{name}.png"));
    }

    /// <summary>A window and what it opens with.</summary>
    private sealed record Stop(string Window, params object?[] Arguments);
}
