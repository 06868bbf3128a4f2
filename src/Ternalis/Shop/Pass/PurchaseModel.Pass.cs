using System.Globalization;

namespace Ternalis;

/// <summary>Tracks whether a pass is active. The player's data knows this on all his computers, while a store only knows its own orders.</summary>
public sealed partial class PurchaseModel
{
    /// <summary>End of the player's latest pass; null: never had one.</summary>
    public DateTime? PassEnd => KnownPasses.Max(pass => (DateTime?)EndOf(pass));

    public bool IsPassRunning => PassEnd > TimeUtil.GameNow;

    /// <summary>Passes of the current player. Other players on this computer may have different ones.</summary>
    internal IEnumerable<IapConfig> KnownPasses => Products.Where(row => row.IsPass && (!NoADSPruductCanBuy(row.productID) || row.id == (int)Player.TryBuyDY().DY_type));

    /// <summary>Notes that a pass has been paid for. The store sends its end later, possibly after a restart.</summary>
    internal void NotePass(IapConfig pass)
    {
        if (data.IAppShopDatas.TryAdd(pass.productID, "0"))
            SaveNow();
    }

    /// <summary>Called when the store confirms a pass. A later end known from another computer is kept.</summary>
    /// <param name="end">Null: unknown to the store.</param>
    internal void ExtendPass(IapConfig pass, DateTime? end)
    {
        var known = EndOf(pass);
        end ??= known > TimeUtil.GameNow ? known : TimeUtil.GameNow.AddDays(pass.ActiveDay);
        if (known < end)
            SetEnd(pass, end.Value);
    }

    /// <summary>Called when the store reports the end of a pass. A newer pass bought on another computer stays active.</summary>
    /// <inheritdoc cref="ExtendPass"/>
    internal void EndPass(IapConfig pass, DateTime? end)
    {
        end ??= TimeUtil.GameNow;
        if (EndOf(pass) is var known && known > end && known.AddDays(-pass.ActiveDay) <= end)
            SetEnd(pass, end.Value);
    }

    /// <summary>
    /// Switches the benefits of the pass on or off by its end time. The end time is kept, so the benefits return after a start with a wrong clock.
    /// </summary>
    internal void FollowPass()
    {
        var pass = IsPassRunning ? (DYType)KnownPasses.MaxBy(EndOf)!.id : DYType.None;
        if (pass == Player.TryBuyDY().DY_type && Player.VIP_Buy_Coin_Mult == IsPassRunning)
            return;
        Player.RefreshVipUI(IsPassRunning ? 1 : 2);
        Player.SetSubscription(pass);
        ShopMessages.SubscriptionChanged.Send();
    }

    private DateTime EndOf(IapConfig pass) => DateTime.UnixEpoch.AddSeconds(BoughtAt(pass.productID)).AddDays(pass.ActiveDay);

    private void SetEnd(IapConfig pass, DateTime end)
    {
        data.IAppShopDatas[pass.productID] = new DateTimeOffset(end.AddDays(-pass.ActiveDay)).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        SaveNow();
    }
}
