/*
 * Opens the best voted offer at home; asking spends all votes, even if no window opens.
 */
using Ternalis.UI.MineGameMain;

namespace Ternalis;

internal sealed class OfferGreeting : HomeGreeting
{
    public override int Order => 3;

    public override bool IsDue => Offers.HasVotes;

    private static PopGiftModel Offers => Models.Get<PopGiftModel>();

    public override bool Open() => Offers.ShowLevelDic();
}
