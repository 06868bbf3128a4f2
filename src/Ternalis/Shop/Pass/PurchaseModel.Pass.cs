using System.Globalization;

namespace Ternalis;

/// <summary>Whether a pass runs. The player's record knows it on all his computers, while a store knows only its own orders.</summary>
public sealed partial class PurchaseModel
{
    /// <summary>When the player's last pass ends, or ended; null when he never had one.</summary>
    public DateTime? PassEnd => KnownPasses.Max(pass => (DateTime?)EndOf(pass));

    public bool IsPassRunning => PassEnd > TimeUtil.GameNow;

    /// <summary>Those that this player has, or had. Other players on this computer may have others.</summary>
    internal IEnumerable<IapConfig> KnownPasses => Products.Where(row => row.IsPass && (!NoADSPruductCanBuy(row.productID) || row.id == (int)Player.TryBuyDY().DY_type));

    /// <summary>The player has paid for a pass. How long it runs the store tells later, perhaps only after another start.</summary>
    internal void NotePass(IapConfig pass)
    {
        if (data.IAppShopDatas.TryAdd(pass.productID, "0"))
            SaveNow();
    }

    /// <summary>The store tells that a pass runs. Another computer may know a later end.</summary>
    /// <param name="end">Null: the store doesn't tell it.</param>
    internal void ExtendPass(IapConfig pass, DateTime? end)
    {
        var known = EndOf(pass);
        end ??= known > TimeUtil.GameNow ? known : TimeUtil.GameNow.AddDays(pass.ActiveDay);
        if (!(known >= end))
            SetEnd(pass, end.Value);
    }

    /// <summary>The store tells that a pass has ended. One that was bought since, on another computer, goes on.</summary>
    /// <inheritdoc cref="ExtendPass"/>
    internal void EndPass(IapConfig pass, DateTime? end)
    {
        end ??= TimeUtil.GameNow;
        if (EndOf(pass) is var known && known > end && known.AddDays(-pass.ActiveDay) <= end)
            SetEnd(pass, end.Value);
    }

    /// <summary>Switches the benefits of the pass on or off, as its end says. Nothing is forgotten: after a start with a wrong clock they come back.</summary>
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
