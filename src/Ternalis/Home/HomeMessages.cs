using Brevonet;

namespace Ternalis;

/// <summary>Requests to the home screen, its tab bar and the loading screen.</summary>
public static class HomeMessages
{
    /// <summary>Updates lives, level and events.</summary>
    public static readonly Message Refresh = new(GameEvent.RefreshMainMenuUI);

    /// <summary>Sent when an offer has closed and the gift menu may be empty.</summary>
    public static readonly Message RefreshGifts = new(GameEvent.RefreshGiftMenu);

    /// <summary>Same as tapping the large button.</summary>
    public static readonly Message Play = new(GameEvent.TryStartGame);
    public static readonly Message Close = new(GameEvent.CLOSE_MAINMENUUI);

    /// <summary>True blocks all taps on the home screen.</summary>
    public static readonly Message<bool> Mask = new(GameEvent.Mask_MainMenu);

    /// <summary>Opens a page of the tab bar. The argument is its window's name; empty for home.</summary>
    public static readonly Message<string> ChoosePage = new(GameEvent.MAINTOGGLE_CHANGE);

    /// <summary>Opens the shop. The action runs when the player leaves it.</summary>
    public static readonly Message<Action?> OpenShop = new(GameEvent.Open_ShopUIOnLackMoney);

    public static readonly Message MaskTabs = new(GameEvent.OpenTagMask);
    public static readonly Message UnmaskTabs = new(GameEvent.CloseTagMask);

    public static readonly Message RaiseTabs = new(GameEvent.SetTagUIFront);

    /// <summary>Sent when the next screen is ready. The loading screen fills its bar and closes.</summary>
    public static readonly Message Loaded = new(GameEvent.CloseLodingUI_Fill);
    public static readonly Message CloseLoading = new(GameEvent.CloseLodingUI_Normal);

    /// <summary>Progress of loading, from 0 to 1.</summary>
    public static readonly Message<float> Loading = new(GameEvent.ChangeLodingProgress);
}
