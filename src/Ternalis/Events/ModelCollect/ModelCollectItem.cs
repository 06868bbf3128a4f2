/*
 * Shows one stage of the treasure hunt with its gift, number and state, and passes clicks to
 * onClick, which may stay null.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class ModelCollectItem : BaseItem
{
    public Action<ModelCollectItem>? onClick { get; set; }

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public void SetData(int tier, int prop, int count) // tiers count from 1
    {
        var gift = Reward.Of(prop, count);
        Get<Picture>("ImgGift").ShowProp(gift.Prop);
        Get<Label>("TxtGiftCount").Text = GiftText.Of(gift);
        Get<Label>("TxtIndex").Text = $"{tier}";
        var done = Activities.ModelCollectTargetCountIndex;
        // The index equals the number of finished stages. At 2, tiers 1 and 2 are done, tier 3 is
        // current and tier 4 is later.
        sceneObject.State("Tier")!.Page = done >= tier ? "done" : done + 1 == tier ? "current" : "later";
    }
}
