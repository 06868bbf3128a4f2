/*
 * Shows the current stage's progress and a row for each stage's gift. OnInitialized draws the
 * progress and builds the rows once. After that only the countdown is refreshed, every second, so
 * counts and tiers keep the values they had on opening.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>The treasure hunt.</summary>
public sealed class ModelCollectUI : BaseUI
{
    private const float FillTime = 0.5f;

    public ModelCollectUI() => UINode = EUINode.UIPopup;

    public override void OnInitialized()
    {
        ShowProgress();
        EverySecond(ShowTime, useTimeScale: true);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        BuildTierRows();
    }

    private void ShowProgress()
    {
        var (count, target, gift) = (Activities.ModelCollectCount, Activities.ModelCollectTarget, Reward.Of(Activities.ModelCollectGift));
        ShowTime();
        // Emptied first, so that the bar grows from zero to the current share.
        Get<Picture>("ImgBar").Fill = 0;
        // The cast avoids integer division, which would turn 3 of 10 into 0 instead of 0.3.
        Get<Picture>("ImgBar").Fill((float)count / target, FillTime).With(Ease.OutCubic);
        Get<Label>("TxtProgress").Text = $"{count}/{target}";
        Get<Label>("TxtCurGiftCount").Text = GiftText.Of(gift);
        foreach (var name in (string[])["ImgCollect", "ImgTarget"])
            Get<Picture>(name).ShowFind();
        Get<Picture>("ImgCurGift").ShowProp(gift.Prop);
    }

    private void ShowTime() => Get<Label>("TxtTime").Text = Activities.GetModelCollectLeftTime();

    private void BuildTierRows()
    {
        foreach (var (place, gift) in Activities.ModelCollectConfig.Gift.Index())
        {
            var row = new ModelCollectItem();
            row.Instantiate(Get("ModelCollectItem"), Get("Content"));
            // Each gift holds the prop at index 0 and its count at index 1. Places count from 0
            // but tiers from 1, hence the added 1.
            row.SetData(place + 1, gift.datas[0], gift.datas[1]);
        }
    }
}
