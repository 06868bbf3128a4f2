/*
 * Progress window of the star box. Continuing before the box is full closes the window and also
 * sends HomeMessages.Play, where the base class would only close.
 */
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

public sealed class StarCollectUI : BoxUI
{
    protected override string Kind => "Star";

    protected override int Count => Activities.StarCount;

    protected override int Target => Activities.StarBox.Star;

    protected override string Tip => Texts.Get("StarBox.Text");

    protected override IReadOnlyList<ListArrayInt> Gifts => Activities.StarBox.Gift;

    protected override bool Claim() => Activities.GetStarReward();

    protected override void GoOn()
    {
        CloseSelf();
        HomeMessages.Play.Send();
    }
}
