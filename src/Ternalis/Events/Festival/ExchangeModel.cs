using Brevonet;

namespace Ternalis;

// Counts the player's exchanges. Each festival starts again at zero.
[ModelRegister("Ternalis")]
public sealed class ExchangeModel : SavedModel<ExchangeModelData>
{
    public static bool IsOpen => Player.CurLevel >= Consts.FestivalLevel && GameHelper.IsFestival;

    // Counts of the last festival are deleted by the next exchange, not here, so that a start with a wrong clock doesn't reset the limits.
    public int GetProductExchangeTimes(int id) => IsOfFormerFestival ? 0 : data.exchangedList?.Find(bean => bean.exchangeID == id)?.times ?? 0;

    public void StorageExchangeProduct(int id)
    {
        BeginFestival();
        data.exchangedList ??= [];
        if (data.exchangedList.Find(bean => bean.exchangeID == id) is { } exchanged)
            exchanged.times++;
        else
            data.exchangedList.Add(new ExchangedBean { exchangeID = id, times = 1 });
        SaveSoon();
    }

    public void ClearExchangeTimes()
    {
        data.exchangedList?.Clear();
        SaveSoon();
    }

    public bool IsPopupExchangeProductTip(int id) => !IsOfFormerFestival && (data.popupExchangeTipList?.Find(tip => tip.exchangeID == id)?.hasPopupTip ?? false);

    public void StoragePopupExchangeProductTip(int id)
    {
        BeginFestival();
        data.popupExchangeTipList ??= [];
        if (data.popupExchangeTipList.Find(tip => tip.exchangeID == id) is { } known)
            known.hasPopupTip = true;
        else
            data.popupExchangeTipList.Add(new PopupExchangeProductTip { exchangeID = id, hasPopupTip = true });
        SaveSoon();
    }

    public void NoteWhatIsAffordable() // after a level that gave firecrackers; each affordable offer is announced once
    {
        var offer = ExchangeConfigManager.Instance.GetUnExchangeConfigByCostProp(GameHelper.FestivalProp, ExchangeChannel.Currency);
        if (offer is not null && Player.GetPropCount(GameHelper.FestivalProp) >= offer.CostPropCount)
            StoragePopupExchangeProductTip(offer.ExchangeID);
    }

    public void Login_InitData() { } // kept for callers; a login reloads the data anyway

    protected override void UpdateDataCallBack(string text) => Replace(text);

    // Start of this month's festival in Unix seconds. If the table has none, the stored one continues.
    private int FestivalStart => ActivityConfigManager.Instance.Festival?.StartTimeStamp ?? data.festival;

    // A stored festival in the future comes from a wrong clock. Its counts stay valid.
    private bool IsOfFormerFestival => data.festival < FestivalStart;

    private void BeginFestival()
    {
        if (IsOfFormerFestival)
        {
            data.exchangedList?.Clear();
            data.popupExchangeTipList?.Clear();
        }
        data.festival = FestivalStart;
    }
}
