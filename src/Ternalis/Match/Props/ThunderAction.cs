/*
 * Carries out the lightning prop, which destroys groups of ordinary toys on the board. Both
 * messages lead to Use, which pays, lets ThunderChoice pick the toys and passes them to Strike.
 * Strike puts the whole sequence on one timeline that belongs to the current run.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class ThunderAction(Node container) : Component
{
    private const int Lightning = 15;
    private const float StrikeTime = 0.1f;
    private const float ShrinkTime = 0.2f;
    private const float ComboPause = 0.15f;

    protected override void OnAdded()
    {
        this.Listen(PropMessages.UseThunder, wish => Use(wish.IsFree));
        this.Listen(PropMessages.UseFreeThunder, wish => Use(wish.IsFree));
    }

    private void Use(bool isFree)
    {
        // Payment comes last, so nothing is spent while the slots can't be touched.
        if (!Slots.Cantouch || !Pay(isFree))
            return;

        var groups = isFree ? 1 : Player.StrengthOf(PropType.Thunder);
        // Toys in another state are left out, such as those an earlier strike has already set to
        // Ready.
        var items = container.All<Item>().Where(item => item is { IsOrdinary: true, State: ItemState.Normal }).ToLookup(item => item.myName);
        var chosen = ThunderChoice.Choose(items, GameControl.I.CleanModelDic.Keys, groups * LevelRules.GroupSize);
        if (chosen.Count > 0)
        {
            Strike(chosen);
            return;
        }
        Sounds.Play(AudioParams.AUDIO_ITEM_ERROR);
        PropAction3D.Instance?.ShakePanel(0.3f);
    }

    private static bool Pay(bool isFree)
    {
        // While the prop is infinite, a paid wish is settled as a free one and the stock stays as
        // it is.
        if (!isFree && Models.Get<TimeModel>().IsPropInfinite(PropType.Thunder))
            return PropUse.Pay(PropType.Thunder, isFree: true);
        if (!isFree)
            return Player.UseProp((int)PropType.Thunder);
        // Also sent for free use, always with a count of 0.
        PropMessages.Changed.Send(new PropChange(Added: false, (int)PropType.Thunder, Count: 0));
        return true;
    }

    // Each destroyed toy counts as a combo. They follow shortly after one another.
    private static void Strike(IReadOnlyList<Item> items)
    {
        Sounds.Play(AudioParams.AUDIO_Thunder);
        var timeline = new Timeline();
        foreach (var (index, item) in items.Index())
        {
            // Kept for the star, which flies off after the node has been recycled.
            var place = item.Node.Position;
            // Changed at once and not on the timeline, otherwise a second strike could choose the
            // same toy.
            item.State = ItemState.Ready;
            PropAction3D.Instance?.PlayEffect(Lightning, place);
            // The toys shrink and are recycled together, but their combos are spread out: the
            // third toy (index 2) counts at 0.1 + 0.2 + 0.15 * 2 = 0.6 seconds.
            timeline.CallAt(StrikeTime, () => item.Resize(0, ShrinkTime))
                .CallAt(StrikeTime + ShrinkTime, () => ResourceManager.Instance.RecycleItemResource(item.Node))
                .CallAt(StrikeTime + ShrinkTime + ComboPause * index, () =>
                {
                    GameControl.I.OnComboTrigger(false);
                    ComboTones.Play(GameControl.I.Run.Rules.Combo.Count);
                    GameControl.I.SendFlyStarMessage(place);
                });
        }
        timeline.OwnedBy(GameControl.I.Run);
    }
}
