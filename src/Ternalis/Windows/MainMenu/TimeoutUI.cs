using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>The time is up: more of it for coins.</summary>
public sealed class TimeoutUI : BaseUI
{
    public TimeoutUI() => UINode = EUINode.UIPopup;
}
