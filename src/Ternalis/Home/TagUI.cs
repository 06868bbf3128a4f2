using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>The bar at the bottom of the home screen: home and the other pages.</summary>
public sealed class TagUI : BaseUI
{
    private MultiWindows _pages = null!;

    public TagUI() => UINode = EUINode.UIMain;

    /// <summary>No other page lies over home.</summary>
    public bool IsAtHome => !IsBound || _pages.IsAtHome;

    public override void OnInitialized()
    {
        _pages = Get("MultiWindows").Add(new MultiWindows());
        Get("AlbumRedDot").Add(new AlbumBadge());
        Get("GuideRedDot").Add(new GuildBadge());
        Listen(GameEvent.MAINTOGGLE_CHANGE, args => _pages.Choose((string)args[0]));
        Listen(GameEvent.OpenTagMask, _ => Get("Mask").Active = true);
        Listen(GameEvent.CloseTagMask, _ => Get("Mask").Active = false);
        Listen(GameEvent.SetTagUIFront, _ => MoveTo(EUINode.UIPopup));
        Listen(GameEvent.Open_ShopUIOnLackMoney, args => _pages.OpenShop(args is [Action then, ..] ? then : null));
    }
}
