using Brevonet;

namespace Ternalis;

/// <summary>How often the player has exchanged what. Each festival begins anew.</summary>
[ModelRegister("Ternalis")]
public sealed class ExchangeModel : SavedModel<ExchangeModelData>
{
    public int GetProductExchangeTimes(int id)
    {
        ForgetFormerFestival();
        return data.exchangedList?.Find(bean => bean.exchangeID == id)?.times ?? 0;
    }

    public void StorageExchangeProduct(int id)
    {
        ForgetFormerFestival();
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

    public bool IsPopupExchangeProductTip(int id) => data.popupExchangeTipList?.Find(tip => tip.exchangeID == id)?.hasPopupTip ?? false;

    public void StoragePopupExchangeProductTip(int id)
    {
        data.popupExchangeTipList ??= [];
        if (data.popupExchangeTipList.Find(tip => tip.exchangeID == id) is { } known)
            known.hasPopupTip = true;
        else
            data.popupExchangeTipList.Add(new PopupExchangeProductTip { exchangeID = id, hasPopupTip = true });
        SaveSoon();
    }

    /// <summary>After a level that has brought firecrackers: each offer counts as new only once.</summary>
    public void NoteWhatIsAffordable()
    {
        var offer = ExchangeConfigManager.Instance.GetUnExchangeConfigByCostProp(GameHelper.FestivalProp, ExchangeChannel.Currency);
        if (offer is not null && Player.GetPropCount(GameHelper.FestivalProp) >= offer.CostPropCount)
            StoragePopupExchangeProductTip(offer.ExchangeID);
    }

    /// <summary>Limits hold for one festival: otherwise all would be sold out for ever after a few months.</summary>
    private void ForgetFormerFestival()
    {
        if (ActivityConfigManager.Instance.GetActivityConfigByID((int)ActivityCategory.Spring)?.StartTimeStamp is not { } start || start == data.festival)
            return;
        data.festival = start;
        data.popupExchangeTipList?.Clear();
        ClearExchangeTimes();
    }
}
