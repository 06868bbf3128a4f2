using Brevonet;
using Diorama;
using Diorama.Scenes;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

// Opens one greeting on each visit, which lasts from the home screen's appearance to the next level or to midnight. Only greetings that can't wait
// may follow another one.
internal sealed class HomeGreetings(BoxProgress boxes) : Component
{
    private static readonly PerSession<HomeGreeting[]> All = new(static () => [.. HomeGreeting.All.OrderBy(static greeting => greeting.Order)]);

    // The reward of a win streak counts as a greeting, too.
    private int? _greetedDay = ViewQueneManager.Instance.Current is CommonRewardUI ? GameDay.Today : null;
    private int _timer;

    // True if only the home screen is visible and nothing flies across it. Other tab pages stay open off-screen, so they don't count.
    private bool IsPlayerAtHome =>
        !boxes.IsFilling
        && CoinFlight.Coins == 0
        && !ViewQueneManager.Instance.IsShowing
        && !FUIManager.Instance.HasWindows
        && Windows.GetUI<TagUI>() is not { IsAtHome: false }
        && Windows.UIList.Values.All(static window => window is TipTextUI or MainMenu.ShopUI or CollectAlbumUI || window.UINode is EUINode.UIMain or EUINode.UIMessage);

    protected override void OnAdded()
    {
        _timer = Timers.AddEngineEverySecondTimer(false, OpenNext);
        this.Listen(FrameMessages.WindowClosed, OpenNext);
        this.Listen(OfferMessages.TimersChanged, OpenNext);
    }

    protected override void OnRemoved() => Timers.RemoveEngineTimer(_timer);

    public bool Open(HomeGreeting greeting) // false if it isn't due, or has to wait for the next visit
    {
        var isOpen = false;
        Guard.Run(() => isOpen = (_greetedDay != GameDay.Today || !greeting.CanWait) && greeting.IsDue && greeting.Open(), greeting.GetType().Name);
        if (isOpen)
            _greetedDay = GameDay.Today;
        return isOpen;
    }

    private void OpenNext()
    {
        if (IsPlayerAtHome)
            _ = Array.Exists(All.Value, Open); // stops at the first one that opens
    }
}
