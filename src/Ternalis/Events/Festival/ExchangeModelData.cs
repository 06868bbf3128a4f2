namespace Ternalis;

public sealed class ExchangeModelData
{
    public int festival; // start of the festival that the counts belong to, in Unix seconds
    public List<ExchangedBean>? exchangedList;
    public List<PopupExchangeProductTip>? popupExchangeTipList;
}
