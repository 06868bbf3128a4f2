namespace Ternalis;

public sealed class ExchangeModelData
{
    /// <summary>Start of the festival that the counts belong to, in Unix seconds.</summary>
    public int festival;
    public List<ExchangedBean>? exchangedList;
    public List<PopupExchangeProductTip>? popupExchangeTipList;
}
