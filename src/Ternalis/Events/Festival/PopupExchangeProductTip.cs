namespace Ternalis;

/// <summary>An offer that the player has been told about.</summary>
public sealed class PopupExchangeProductTip
{
    public int exchangeID;
    public bool hasPopupTip;
}
