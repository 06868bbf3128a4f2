/*
 * Plays how toys taken from the slot row leave the screen, in timed steps owned by the current
 * run. Merge serves a matching group: the outer two swing apart, then all meet at the middle one
 * and vanish. Burst serves a single object and skips the swing. Both end in Vanish, which recycles
 * the nodes and then runs done.
 */
using System.Numerics;
using Diorama.Motion;
using VyrSDK;

namespace Ternalis;

// The row's data no longer contains these toys.
internal sealed class MergeAnimation(IReadOnlyList<Item> group, Action done)
{
    public const float MergeTime = 2 * SwingTime; // seconds from the landing of the last toy until the group disappears

    private const float SwingTime = 0.1f;
    private const float Swell = 1.25f;
    private const float EffectDelay = 0.03f; // effects only become visible two frames after their start
    private const int BurstEffect = 5;
    private const int VibrateTime = 7; // milliseconds

    private static readonly Vector3 Apart = new(0.8f, 0, 0);

    /// <summary>
    /// Three toys give index 1, a single object index 0.
    /// </summary>
    private readonly Item _middle = group[group.Count / 2];
    /// <summary>
    /// Read at construction, so that picks made during the animation don't change the tone.
    /// </summary>
    private readonly int _combo = GameControl.I.Run.Rules.Combo.Count;

    public void Merge(float landing)
    {
        // Read up front, since Vanish has recycled the group by the time ShowCleared is sent.
        var kind = group[0].myName;
        // With a landing at 0.2 the steps run at 0.2, 0.3, 0.37 and 0.4 seconds. The effect starts
        // 0.03 early to become visible just as the toys vanish.
        new Timeline()
            .CallAt(landing, Swing)
            .CallAt(landing + SwingTime, Close)
            .CallAt(landing + MergeTime - EffectDelay, ShowBurst)
            .CallAt(landing + MergeTime, () =>
            {
                Vanish();
                LevelMessages.ShowCleared.Send([kind]);
            })
            .OwnedBy(GameControl.I.Run);
    }

    public float Burst(float landing) // a cube or collectible object; returns the seconds until it is gone
    {
        new Timeline().CallAt(landing, ShowBurst).CallAt(landing + EffectDelay, Vanish).OwnedBy(GameControl.I.Run);
        return landing + EffectDelay;
    }

    /// <summary>
    /// Relies on the group being ordered from left to right.
    /// </summary>
    private void Swing()
    {
        group[0].Node.Move(group[0].Node.Position - Apart, SwingTime).With(Ease.Linear);
        group[^1].Node.Move(group[^1].Node.Position + Apart, SwingTime).With(Ease.Linear);
    }

    private void Close()
    {
        var middle = _middle.Node.Position;
        group[0].Node.Move(middle, SwingTime).With(Ease.Linear);
        group[^1].Node.Move(middle, SwingTime).With(Ease.Linear);
        foreach (var item in group)
            item.Node.Scale(item.Node.LocalScale * Swell, SwingTime).With(Ease.InQuad);
    }

    private void ShowBurst() => PropAction3D.Instance?.PlayEffect(BurstEffect, _middle.Node.Position);

    private void Vanish()
    {
        Sounds.Play(AudioParams.AUDIO_ITEM_REMOVED);
        ComboTones.Play(_combo);
        PropAction3D.Instance?.ShakePanel(0.1f);
        // Needs the middle node's position, so it comes before the loop that recycles the nodes.
        GameControl.I.SendFlyStarMessage(_middle.Node.Position);
        foreach (var item in group)
        {
            item.RemoveCenterObj();
            ResourceManager.Instance.RecycleItemResource(item.Node);
        }
        SDKToolManager.Instance.VibrateStatic_Override(VibrateTime, 0);
        done();
    }
}
