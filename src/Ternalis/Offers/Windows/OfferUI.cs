using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>
/// A window with one offer. It closes when its time is over, or when its own product has been delivered, which the purchase pays: what flies only shows it.
/// </summary>
public abstract class OfferUI : BaseUI
{
    /// <summary>Seconds until the last of the goods has begun to fly to its counter.</summary>
    internal const float TimeToEnjoy = 0.9f;

    private OfferFace _face = null!;
    private int _timer;

    protected OfferUI(EUINode layer) => (UINode, OpenAnim, CloseAnim) = (layer, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public override string UIPath => "MainMenu/OfferUI";

    protected OfferTerms Terms => new(GetArg<ShopMessageConfig>(0)!, GetArg<DateTime?>(1), GetArg<BundleType>(2));

    /// <summary>The player has got what was offered.</summary>
    protected bool IsTaken { get; private set; }

    private static TimeModule Timers => GameFrameEntry.GetModule<TimeModule>();

    public static T Open<T>(OfferTerms terms) where T : OfferUI, new() => Show<T>([terms.Product, terms.End, terms.Bundle]);

    public override void OpenBefore() => GameControl.I.OpenMask();

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        var offer = Get("Offer");
        offer.Named<Button>("CloseDayBtn")!.AddClick(CloseSelf);
        _face = FaceOf(offer);
        _face.Show();
        Listen(ShopMessages.Delivered, delivery =>
        {
            if (delivery.Product == Terms.Product.productID)
                Take(PurchaseModel.BonusOf(Terms.Product));
        });
        _timer = Timers.AddEngineEverySecondTimer(false, () =>
        {
            if (!_face.ShowTimeLeft() && !IsTaken)
                CloseSelf();
        });
    }

    public override void Dispose()
    {
        Timers.RemoveEngineTimer(_timer);
        GameControl.I.CloseMask();
        base.Dispose();
    }

    protected virtual OfferFace FaceOf(UiNode offer) => new BundleFace(offer, Terms);

    /// <param name="bonus">Coins beyond those of the offer.</param>
    protected void Take(int bonus = 0)
    {
        if (IsTaken)
            return;
        IsTaken = true;
        Get("Offer").Touchable = false;
        _face.Celebrate(bonus);
        new Timeline().CallAt(TimeToEnjoy, CloseSelf).OwnedBy(sceneObject);
    }
}
