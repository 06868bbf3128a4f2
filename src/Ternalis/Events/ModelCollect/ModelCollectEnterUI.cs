/*
 * Shows the gift of the current treasure stage and claims it when the player continues.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class ModelCollectEnterUI : BaseUI
{
    public override void OnInitialized()
    {
        var gift = Reward.Of(Activities.ModelCollectGift);
        Get<Picture>("ImgCollect").ShowFind();
        Get<Picture>("ImgCurGift").ShowProp(gift.Prop);
        Get<Label>("TxtCurGiftCount").Text = GiftText.Of(gift);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnContinue").AddClick(OnContinueClick);
    }

    private void OnContinueClick()
    {
        // Read before claiming, because GetModelCollectReward moves on to the next stage and
        // ModelCollectGift would then be a different gift. If the claim returns false, no reward
        // window opens.
        var gift = Activities.ModelCollectGift;
        CloseSelf();
        if (Activities.GetModelCollectReward())
            CommonRewardUI.OpenInTurn([gift]);
    }
}
