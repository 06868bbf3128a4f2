using Brevonet;
using Diorama;
using Diorama.Scenes;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>Opens what is due at home by itself, one thing after the other, while nothing else is open.</summary>
/// <param name="boxes">Full ones open first, and never over a greeting.</param>
internal sealed class HomeGreetings(BoxProgress boxes) : Component
{
    private readonly List<HomeGreeting> _waiting = [.. HomeGreeting.All.OrderBy(static greeting => greeting.Order)];
    private int _timer;

    private static TimeModule Timers => GameFrameEntry.GetModule<TimeModule>();

    /// <summary>Pages of the tab bar stay open beside the screen.</summary>
    private bool IsPlayerAtHome =>
        !boxes.IsFilling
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

    private void OpenNext()
    {
        for (var i = 0; i < _waiting.Count && IsPlayerAtHome; i++)
        {
            var greeting = _waiting[i];
            Guard.Run(() =>
            {
                if (!greeting.IsDue)
                    return;
                if (!greeting.MayRepeat)
                    _waiting.Remove(greeting);
                greeting.Open();
            }, greeting.GetType().Name);
        }
    }
}
