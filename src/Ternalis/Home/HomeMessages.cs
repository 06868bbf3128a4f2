using Brevonet;

namespace Ternalis;

public static class HomeMessages
{
    public static readonly Message Refresh = new(GameEvent.RefreshMainMenuUI);
    public static readonly Message RefreshGifts = new(GameEvent.RefreshGiftMenu); // an offer has closed, so the gift menu may be empty
    public static readonly Message Play = new(GameEvent.TryStartGame); // like tapping the large button
    public static readonly Message Close = new(GameEvent.CLOSE_MAINMENUUI);

    public static readonly Message<bool> Mask = new(GameEvent.Mask_MainMenu); // true blocks all taps on the home screen
    public static readonly Message<string> ChoosePage = new(GameEvent.MAINTOGGLE_CHANGE); // class name of the page's window; empty for home
    public static readonly Message<Action?> OpenShop = new(GameEvent.Open_ShopUIOnLackMoney); // the action runs when the player leaves it

    public static readonly Message MaskTabs = new(GameEvent.OpenTagMask);
    public static readonly Message UnmaskTabs = new(GameEvent.CloseTagMask);

    public static readonly Message RaiseTabs = new(GameEvent.SetTagUIFront);

    public static readonly Message Loaded = new(GameEvent.CloseLodingUI_Fill); // the next screen is ready; the loading screen fills its bar and closes
    public static readonly Message CloseLoading = new(GameEvent.CloseLodingUI_Normal);
    public static readonly Message<float> Loading = new(GameEvent.ChangeLodingProgress); // from 0 to 1
}
