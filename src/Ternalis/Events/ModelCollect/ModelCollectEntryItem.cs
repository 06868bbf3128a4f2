/*
 * Draws the treasure hunt's panel with countdown, progress, gift and bar. Refresh reads the state
 * from Activities and passes the filled part to ShowShare, which remembers the last value to
 * decide how the bar moves. A click opens the claim window for a full stage, otherwise the
 * overview of stages.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class ModelCollectEntryItem : BaseItem
{
    private const float FillTime = 0.5f;

    private static readonly Vector2 GiftPlace = new(0, 4);

    private Picture _bar = null!;
    private float _share;

    public override void InitializeComponent() => _bar = Get<Picture>("ImgModelCollectBar");

    public override void OnInitialized() => Get<Button>("BtnModelCollect").AddClick(Open);

    public override void Refresh()
    {
        // Uses the old count, so newly found treasures don't show until that count catches up.
        var (count, target, gift) = (Activities.ModelCollectOldCount, Activities.ModelCollectTarget, Reward.Of(Activities.ModelCollectGift));
        Get<Label>("TxtModelCollectTime").Text = Activities.GetModelCollectLeftTime();
        Get<Label>("TxtModelCollectProgress").Text = $"{count}/{target}";
        Get<Label>("TxtModelCollectCurGiftCount").Text = GiftText.Of(gift);
        foreach (var name in (string[])["ImgModelCollect", "Shade"])
            Get<Picture>(name).ShowFind();
        var picture = Get<Picture>("ImgModelCollectCurGift");
        picture.ShowProp(gift.Prop);
        // A full stage keeps the gift where ModelCollectEntry.Present moved it. Below the target
        // it returns to its place and size.
        if (count < target)
            (picture.Spot, picture.LocalScale) = (GiftPlace, Vector3.One);
        ShowShare((float)count / target);
    }

    private void ShowShare(float share)
    {
        // Growth is animated, while a drop, such as from 0.9 to 0.2 in a new stage, is set at
        // once. An equal share leaves a running animation alone.
        if (share > _share)
            _bar.Fill(share, FillTime).With(Ease.Linear);
        else if (share < _share)
            _bar.Fill = share;
        _share = share;
    }

    private static void Open()
    {
        if (Activities.IsModelCollectFull)
            ViewQueneManager.Instance.Show<ModelCollectEnterUI>();
        else
            Windows.Show<ModelCollectUI>();
    }
}
