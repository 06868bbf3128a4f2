using System.Globalization;

namespace Ternalis;

// The player's data knows the passes from all computers, while a store only knows its own orders.
public sealed partial class PurchaseModel
{
    public DateTime? PassEnd => KnownPasses.Max(pass => (DateTime?)EndOf(pass)); // of the latest pass; null: never had one

    public bool IsPassRunning => PassEnd > TimeUtil.GameNow;

    // Days are rounded, so that a new pass for a week has seven left, not six.
    public string PassLeft => PassEnd - TimeUtil.GameNow is { Ticks: > 0 } left
        ? left.TotalDays < 1 ? TimeUtil.GetNormolTimeFormat((long)left.TotalSeconds) : TimeUtil.Length("Time.Days", (long)Math.Round(left.TotalDays))
        : "";

    // Other players on this computer may have different passes.
    internal IEnumerable<IapConfig> KnownPasses => Products.Where(row => row.IsPass && (!NoADSPruductCanBuy(row.productID) || row.id == (int)Player.TryBuyDY().DY_type));

    internal void NotePass(IapConfig pass)
    {
        // The store sends the end of the pass later, possibly after a restart.
        if (data.IAppShopDatas.TryAdd(pass.productID, "0"))
            SaveNow();
    }

    internal void ExtendPass(IapConfig pass, DateTime? end)
    {
        var known = EndOf(pass);
        end ??= known > TimeUtil.GameNow ? known : TimeUtil.GameNow.AddDays(pass.ActiveDay); // null: unknown to the store
        if (known < end) // otherwise another computer knows a later end
            SetEnd(pass, end.Value);
    }

    internal void EndPass(IapConfig pass, DateTime? end)
    {
        end ??= TimeUtil.GameNow;
        // A newer pass bought on another computer stays active.
        if (EndOf(pass) is var known && known > end && known.AddDays(-pass.ActiveDay) <= end)
            SetEnd(pass, end.Value);
    }

    internal void FollowPass()
    {
        // The end time is kept, so the benefits return after a start with a wrong clock.
        var pass = IsPassRunning ? (DYType)KnownPasses.MaxBy(EndOf)!.id : DYType.None;
        if (pass == Player.TryBuyDY().DY_type && Player.VIP_Buy_Coin_Mult == IsPassRunning)
            return;
        Player.RefreshVipUI(IsPassRunning ? 1 : 2);
        Player.SetSubscription(pass);
        ShopMessages.SubscriptionChanged.Send();
    }

    // Other goods are delivered again, but the store here knows no pass from another computer.
    protected override void Outlast(string arrived)
    {
        foreach (var (key, time) in Parse(arrived)?.IAppShopDatas ?? [])
            SetIAppShopDatas(key, Math.Max(SecondsOf(time), BoughtAt(key)));
    }

    private DateTime EndOf(IapConfig pass) => DateTime.UnixEpoch.AddSeconds(BoughtAt(pass.productID)).AddDays(pass.ActiveDay);

    private void SetEnd(IapConfig pass, DateTime end)
    {
        data.IAppShopDatas[pass.productID] = new DateTimeOffset(end.AddDays(-pass.ActiveDay)).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        SaveNow();
    }
}
