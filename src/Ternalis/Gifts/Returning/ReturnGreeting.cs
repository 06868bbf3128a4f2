/*
 * Opens the gift for returning players, and clears HasReturnGift first so that it isn't due again.
 */
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class ReturnGreeting : HomeGreeting
{
    public override int Order => 1;

    public override bool IsDue => MayGive && Player.HasReturnGift;

    public override bool Open()
    {
        Player.HasReturnGift = false;
        ReturnGiftUI.Open();
        return true;
    }
}
