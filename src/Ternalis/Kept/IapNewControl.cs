/*
 * Translates the outcome of a purchase into shop messages and changes to the ads. Consumables lead
 * to one Delivered message per key, while a product that removes ads takes effect in
 * ReshNonConsumableState. ProductBuyOver reports only failure, with Ended. The waiting screen is
 * LodingUI, opened and closed by its own pair of overrides.
 */
using Brevonet;
using Brevonet.Console;
using Ternalis.UI.MineGameMain;
using VyrSDK;
using VyrSDK.Iap;
using static Ternalis.IapConst;

namespace Ternalis;

/// <summary>Delivers purchases for the newer purchase procedure. The game uses <see cref="IapControl"/>; only one of them can run.</summary>
public sealed class IapNewControl : IapNewProcedureBase
{
    private static readonly PerGame<IapNewControl> Current = new(() => new IapNewControl());

    public static IapNewControl Instance => Current.Value;

    protected override void ProductBuyOver(bool success)
    {
        if (!success)
            ShopMessages.Ended.Send();
    }

    // Empty, because the desktop store never calls it.
    protected override void ShowUnFinishOrderTips(Action<int> callback) { }

    protected override void ShowWaitLodingUI() => LodingUI.OpenForPurchase();

    protected override void CloseWaitLodingUI() => Windows.Close<LodingUI>();

    protected override void ReceiveConsumableCommodity(CommdityChannel channel, string[] gameKeys)
    {
        foreach (var bought in gameKeys)
        {
            // Converted first, because the log, the lookup and the message must all use the same
            // key.
            var key = GameHelper.ConvertCouponGameKeyToGameKey(bought);
            NLogger.Log($"[IapNewControl 36] SendRestoreOrdersProduct:ProductID[ {key}]");
            // A key without a row in IapConfig is still delivered, with product type 0.
            ShopMessages.Delivered.Send(new(key, (IapProductType)(IapConfig.Find(key)?.productType ?? 0)));
        }
    }

    protected override void ReshNonConsumableState(string GameKey)
    {
        NLogger.Log("[IapControl 183]====>   SendNonComsumer ");
        // Products with another parameter, and keys without a row, end here and leave the ads
        // alone.
        if (IapConfig.Find(GameKey) is not { productParam: (int)IapProductParam.removeAD })
            return;
        NLogger.Log("[IapControl 189]====>   SendNonComsumer ");
        ShopMessages.ShowBanner.Send(false);
        AdsManager.Instance.SetRemoveAds_M();
        // Sent last, so that receivers find the banner hidden and the ads already removed.
        ShopMessages.AdsRemoved.Send();
    }
}
