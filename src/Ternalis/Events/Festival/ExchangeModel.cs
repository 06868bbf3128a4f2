using Brevonet;

namespace Ternalis;

/// <summary>How often the player has exchanged what. Each festival begins anew.</summary>
[ModelRegister("Ternalis")]
public sealed class ExchangeModel : SavedModel<ExchangeModelData>
{
    /// <summary>The festival lasts, and the player has come far enough for it.</summary>
    public static bool IsOpen => Player.CurLevel >= Consts.FestivalLevel && GameHelper.IsActivityOpen((int)ActivityCategory.Spring);

    /// <summary>In this festival. Only an exchange forgets the former one: a start with a wrong clock renews no limits.</summary>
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

    /// <summary>After a level that has brought firecrackers: each offer counts as new only once.</summary>
    public void NoteWhatIsAffordable()
    {
        var offer = ExchangeConfigManager.Instance.GetUnExchangeConfigByCostProp(GameHelper.FestivalProp, ExchangeChannel.Currency);
        if (offer is not null && Player.GetPropCount(GameHelper.FestivalProp) >= offer.CostPropCount)
            StoragePopupExchangeProductTip(offer.ExchangeID);
    }

    /// <summary>Kept for callers. A login loads the record anew.</summary>
    public void Login_InitData() { }

    protected override void UpdateDataCallBack(string text) => Replace(text);

    /// <summary>When this month's festival begins, or has begun.</summary>
    private static int FestivalStart => ActivityConfigManager.Instance.GetActivityConfigByID((int)ActivityCategory.Spring)?.StartTimeStamp ?? 0;

    /// <summary>Limits hold for one festival. A record of a later one comes from a clock that was ahead, and still counts.</summary>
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
