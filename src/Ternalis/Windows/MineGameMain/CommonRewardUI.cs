using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Shows rewards that have been given.</summary>
public sealed class CommonRewardUI : BaseUI
{
    public CommonRewardUI() => UINode = EUINode.UIPopup;
}
