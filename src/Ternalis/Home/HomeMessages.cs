using Brevonet;

namespace Ternalis;

/// <summary>What home, its tab bar and the loading screen are asked to do.</summary>
public static class HomeMessages
{
    /// <summary>Shows lives, level and events anew.</summary>
    public static readonly Message Refresh = new(GameEvent.RefreshMainMenuUI);

    /// <summary>An offer has closed: the gift menu may be empty.</summary>
    public static readonly Message RefreshGifts = new(GameEvent.RefreshGiftMenu);

    /// <summary>The same as a tap on the large button.</summary>
    public static readonly Message Play = new(GameEvent.TryStartGame);
    public static readonly Message Close = new(GameEvent.CLOSE_MAINMENUUI);

    /// <summary>While it is masked home takes no taps.</summary>
    public static readonly Message<bool> Mask = new(GameEvent.Mask_MainMenu);

    /// <summary>A page of the tab bar by its window's name. An empty name leads home.</summary>
    public static readonly Message<string> ChoosePage = new(GameEvent.MAINTOGGLE_CHANGE);

    /// <summary>The action runs when the player leaves the shop.</summary>
    public static readonly Message<Action?> OpenShop = new(GameEvent.Open_ShopUIOnLackMoney);

    public static readonly Message MaskTabs = new(GameEvent.OpenTagMask);
    public static readonly Message UnmaskTabs = new(GameEvent.CloseTagMask);

    /// <summary>Brings the tab bar in front of windows.</summary>
    public static readonly Message RaiseTabs = new(GameEvent.SetTagUIFront);

    /// <summary>The next screen is ready: the loading screen fills its bar and goes.</summary>
    public static readonly Message Loaded = new(GameEvent.CloseLodingUI_Fill);
    public static readonly Message CloseLoading = new(GameEvent.CloseLodingUI_Normal);

    /// <summary>From 0 to 1.</summary>
    public static readonly Message<float> Loading = new(GameEvent.ChangeLodingProgress);
}
