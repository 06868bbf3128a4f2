namespace Ternalis;

// An offer that the player has been told about.
public sealed class PopupExchangeProductTip
{
    public int exchangeID;
    public bool hasPopupTip;
}
