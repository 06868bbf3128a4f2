/*
 * Home button that counts down the no-ads offer while it is open; a tap goes straight to
 * ShowADGiftByButton, which skips the break count and daily limit.
 */
using Ternalis.UI.MineGameMain;

namespace Ternalis;

internal sealed class NoAdsEntry : RoundEntry
{
    public override HomePlace Place => HomePlace.Left;

    public override int Order => 4;

    public override string Name => "NoADS";

    public override string Icon => "common/no_ads";

    public override string Text => GameControl.I.ADSTime;

    public override bool IsDue => NoAdsOffer.IsOpen;

    public override void Open() => Models.Get<PopGiftModel>().ShowADGiftByButton();
}
