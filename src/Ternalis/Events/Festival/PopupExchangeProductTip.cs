namespace Ternalis;

/// <summary>The player has been told that he can afford it.</summary>
public sealed class PopupExchangeProductTip
{
    public int exchangeID;
    public bool hasPopupTip;
}
