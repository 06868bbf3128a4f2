/*
 * Puts a button for the gift menu on the right of the home screen, while a running offer has a
 * page and GetNeiGouModel is false.
 */
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class GiftMenuEntry : RoundEntry
{
    public override HomePlace Place => HomePlace.Right;

    public override int Order => 2;

    public override string Name => "GiftMenuUI";

    public override string Icon => "home/offer";

    public override string Text => Texts.Get("Home.Offers");

    public override bool IsDue => !Player.GetNeiGouModel() && GiftMenuUI.Offers.Count > 0;

    public override void Open() => Windows.Show<GiftMenuUI>();
}
