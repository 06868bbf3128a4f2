namespace Ternalis;

/// <summary>What the player has exchanged, as it is stored.</summary>
public sealed class ExchangeModelData
{
    /// <summary>When the festival began that the counts are of, in Unix seconds.</summary>
    public int festival;
    public List<ExchangedBean>? exchangedList;
    public List<PopupExchangeProductTip>? popupExchangeTipList;
}
