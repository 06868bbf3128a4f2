/*
 * Base for ring level popups that show coins and the prize, covering the level's header from
 * initialization until disposal.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public abstract class RingEndUI : HoldingUI
{
    protected RingEndUI() => (UINode, AwaitsRest) = (EUINode.UIPopup, true);

    protected static int Prize => Rings.GetRingLevelConfig().coinRange[0];

    private static RingPlayUI? Level => Windows.GetUI<RingPlayUI>();

    public override void OnInitialized()
    {
        Level?.CoverHeader(true); // the player's coins take its place
        PageCoins.Cover((UiNode)Get("CoinNum").Parent!);
        // Leaves out the stars counted in GameControl: with 500 coins and a StarCount of 20, it
        // shows 480.
        Get<Label>("CoinNum").Text = Texts.Number(Player.Coins - GameControl.I.StarCount);
        Get<Label>("TxtStar").Text = GiftText.Times(Prize);
    }

    public override void Dispose()
    {
        Level?.CoverHeader(false);
        base.Dispose();
    }
}
