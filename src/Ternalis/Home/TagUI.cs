using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>The tab bar at the bottom of the home screen.</summary>
public sealed class TagUI : BaseUI
{
    private MultiWindows _pages = null!;
    private bool _isRaised;

    public TagUI() => UINode = EUINode.UIMain;

    public bool IsAtHome => !IsBound || _pages.IsAtHome;

    public override void OnInitialized()
    {
        _pages = Get("MultiWindows").Add(new MultiWindows());
        Get("AlbumRedDot").Add(new AlbumBadge());
        Get("GuideRedDot").Add(new GuildBadge());
        Listen(HomeMessages.ChoosePage, _pages.Choose);
        Listen(HomeMessages.MaskTabs, () => Get("Mask").Active = true);
        Listen(HomeMessages.UnmaskTabs, () => Get("Mask").Active = false);
        Listen(HomeMessages.RaiseTabs, Raise);
        Listen(HomeMessages.OpenShop, _pages.OpenShop);
    }

    // Only done once, so that windows opened later appear above the bar.
    private void Raise()
    {
        if (_isRaised)
            return;
        _isRaised = true;
        MoveTo(EUINode.UIWindow);
    }
}
