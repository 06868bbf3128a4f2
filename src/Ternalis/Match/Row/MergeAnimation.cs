using System.Numerics;
using Brevonet;
using Diorama.Motion;
using VyrSDK;

namespace Ternalis;

/// <summary>Shows how objects leave the row. The row itself no longer counts them.</summary>
/// <param name="done">Runs when they have gone.</param>
internal sealed class MergeAnimation(IReadOnlyList<Item> group, Action done)
{
    private const float SwingTime = 0.1f;

    /// <summary>While they rush together they swell, as if they were about to burst.</summary>
    private const float Swell = 1.25f;

    /// <summary>An effect is seen two frames after it was asked for.</summary>
    private const float EffectDelay = 0.03f;

    private const int BurstEffect = 5;
    private const int VibrateTime = 7;

    private static readonly Vector3 Apart = new(0.8f, 0, 0);

    private readonly Item _middle = group[group.Count / 2];
    private readonly int _combo = GameControl.I.Run.Rules.Combo.Count;

    /// <summary>When the last of three has landed, the outer two swing apart, then all rush together and burst.</summary>
    /// <param name="landing">Seconds until then.</param>
    public void Merge(float landing)
    {
        var kind = group[0].myName;
        new Timeline()
            .CallAt(landing, Swing)
            .CallAt(landing + SwingTime, Close)
            .CallAt(landing + 2 * SwingTime - EffectDelay, ShowBurst)
            .CallAt(landing + 2 * SwingTime, () =>
            {
                Vanish();
                LevelMessages.ShowCleared.Send([kind]);
            })
            .OwnedBy(GameControl.I.Run);
    }

    /// <summary>A cube or a find bursts by itself when it has landed.</summary>
    /// <returns>Seconds until it has gone.</returns>
    public float Burst(float landing)
    {
        new Timeline().CallAt(landing, ShowBurst).CallAt(landing + EffectDelay, Vanish).OwnedBy(GameControl.I.Run);
        return landing + EffectDelay;
    }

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
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_ITEM_REMOVED);
        ComboTones.Play(_combo);
        PropAction3D.Instance?.ShakePanel(0.1f);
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
