/*
 * Opens the window of new toys from level 8 on, if MayGive and HasNewToys both hold.
 */
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class NewToysGreeting : HomeGreeting
{
    private const int FirstLevel = 8;

    public override int Order => 4;

    public override bool IsDue => MayGive && Player.CurLevel >= FirstLevel && Player.HasNewToys;

    public override bool Open() => GiftOpenUI.Open() is not null;
}
