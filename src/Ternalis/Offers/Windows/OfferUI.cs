/*
 * Runs the life of a window with one offer. Open passes the terms as arguments, and OnInitialized
 * builds the face, listens for the delivery and checks the time each second. A delivery of this
 * product leads to Take, which celebrates and closes the window after a delay; an expired offer
 * closes at once. OpenBefore and Dispose must stay a pair, as they open and close the mask.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>Base of windows with a single offer. They close when the offer ends or has been bought.</summary>
public abstract class OfferUI : BaseUI
{
    internal const float TimeToEnjoy = 0.9f; // seconds until the last thing has started flying to its counter

    private OfferFace _face = null!;

    protected OfferUI(EUINode layer) => (UINode, OpenAnim, CloseAnim, AwaitsRest) = (layer, EUIAnim.ScaleIn, EUIAnim.ScaleOut, true);

    public override string UIPath => "MainMenu/OfferUI";

    /// <summary>
    /// Reads the arguments by position, so the order must match the array in Open.
    /// </summary>
    protected OfferTerms Terms => new(GetArg<ShopMessageConfig>(0)!, GetArg<DateTime?>(1), GetArg<BundleType>(2));

    protected override double LongestWait => double.PositiveInfinity;

    protected bool IsTaken { get; private set; }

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
        EverySecond(() =>
        {
            // A taken offer may expire during its animation; Take has already scheduled the
            // closing then.
            if (!_face.ShowTimeLeft() && !IsTaken)
                CloseSelf();
        });
    }

    public override void Dispose()
    {
        GameControl.I.CloseMask();
        base.Dispose();
    }

    protected virtual OfferFace FaceOf(UiNode offer) => new BundleFace(offer, Terms);

    /// <summary>
    /// Gives nothing itself: the goods must have been given before. Later calls are ignored, so the
    /// animation runs once.
    /// </summary>
    protected void Take(int bonus = 0)
    {
        if (IsTaken)
            return;
        // Set before the window closes, because DeclinedOfferUI.CloseSelf reads it to decide
        // whether to make a smaller offer.
        IsTaken = true;
        Get("Offer").Touchable = false;
        _face.Celebrate(bonus);
        new Timeline().CallAt(TimeToEnjoy, CloseSelf).OwnedBy(sceneObject);
    }
}
