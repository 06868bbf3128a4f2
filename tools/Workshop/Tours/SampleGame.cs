using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Workshop.Tours;

/// <summary>A game with an experienced player.</summary>
internal static class SampleGame
{
    private const int Level = 12;
    private const int Coins = 1250;
    private const int Lives = 4;

    public static void GoHome()
    {
        Player.CurLevel = Level;
        Player.Coins = Coins;
        Player.HpValue = Lives;
        Player.MagnetTipBool = Player.ClockTipBool = true;
        // New toys would open a window in front of others.
        Player.TakeNewToys(GiftOpenUI.Room);
        GameControl.I.GoBackHomeUI(false);
        Until(() => Windows.GetUI<MainMenuUI>()?.Await().IsCompleted == true && GameControl.I.GetGameState() == nameof(GamePrepareState));
        // The tab bar appears shortly after the home screen.
        Until(() => Windows.GetUI<TagUI>()?.Await().IsCompleted == true);
    }

    public static void StartLevel()
    {
        Player.Coins = Coins;
        Player.HpValue = Lives;
        GameControl.I.StartGame();
        UntilPlaying();
    }

    public static void StartRings()
    {
        TestCommands.OpenRingLevel(1);
        GameControl.I.StartGame(GloabalDesc.RingSceneName);
        Until(() => GameControl.I.GameState == GameState.Gaming && Windows.GetUI<RingPlayUI>() is not null && Windows.GetUI<LodingUI>() is null);
    }

    public static void UntilPlaying() => Until(() => MineGameMain.EnterGame && GameControl.I.GameState == GameState.Gaming && Windows.GetUI<GamePlayUI>() is not null && Windows.GetUI<LodingUI>() is null);

    /// <returns>Closes it without further effects on the game. Null if the window doesn't stay open.</returns>
    public static Action? Visit(WindowSample stop)
    {
        if (WindowClasses.Packaged.FirstOrDefault(type => type.Name == stop.Window) is { } packaged)
            return Open(packaged, stop).CloseUI;
        return Open(stop) is null ? null : () => Windows.CloseForName(stop.Window);
    }

    public static BaseUI? Open(WindowSample stop)
    {
        if (WindowClasses.All.FirstOrDefault(type => type.Name.Equals(stop.Window, StringComparison.OrdinalIgnoreCase)) is not { } type)
        {
            Console.Error.WriteLine($"There is no {stop.Window} yet.");
            return null;
        }
        Begin(stop);
        // An open window of the same name counts, whatever its class: opening this one would close it.
        var window = Windows.GetUI(type.Name) ?? Windows.Open(type.Namespace!, type.Name)!;
        var opening = window.Await();
        Until(() => opening.IsCompleted);
        return window.IsClosing ? null : window;
    }

    public static FBaseUI Open(Type packaged, WindowSample stop)
    {
        Begin(stop);
        var view = (FBaseUI)Activator.CreateInstance(packaged)!;
        // Showing an open window again would remove its sample data.
        var window = FUIManager.Instance.Find(view.resName) ?? FUIManager.Instance.Open(view);
        Until(() => window.IsLoaded);
        return window;
    }

    private static void Begin(WindowSample stop)
    {
        // The previous window may have been a page of another tab.
        if (Windows.GetUI<TagUI>() is { IsAtHome: false })
            HomeMessages.ChoosePage.Send("");
        if (stop.Prepare?.Invoke() is { } preparing)
            Until(() => preparing.IsCompleted);
        stop.Open?.Invoke();
        App.Advance(stop.Moment);
    }

    private static void Until(Func<bool> done)
    {
        if (!App.AdvanceUntil(done))
            throw new TimeoutException("The game doesn't get on:\n" + Pilot.Dump());
    }
}
