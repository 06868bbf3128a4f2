using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Props for another attempt.</summary>
public sealed class FreeMagnetUI : BaseUI
{
    public FreeMagnetUI() => UINode = EUINode.UIPopup;
}
