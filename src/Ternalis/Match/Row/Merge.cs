using System.Numerics;
using Brevonet;
using Diorama.Motion;
using VyrSDK;

namespace Ternalis;

/// <summary>
/// What is seen of three that match: when the last one has landed, the outer two swing apart, then all rush together and burst.
/// In the books they are gone already.
/// </summary>
/// <param name="group">From left to right.</param>
/// <param name="done">Runs when they have gone.</param>
internal sealed class Merge(IReadOnlyList<Item> group, Action done)
{
    private const float SwingTime = 0.1f;

    /// <summary>While they rush together they swell, as if they were about to burst.</summary>
    private const float Swell = 1.25f;

    /// <summary>An effect is seen two frames after it was asked for.</summary>
    private const float EffectDelay = 0.03f;

    private const int Burst = 5;
    private const int VibrateTime = 7;

    private static readonly Vector3 Apart = new(0.8f, 0, 0);

    private readonly string _kind = group[0].Kind;

    /// <param name="seconds">Until the last one has landed.</param>
    public void Start(float seconds) => new Timeline()
        .CallAt(seconds, Swing)
        .CallAt(seconds + SwingTime, Close)
        .CallAt(seconds + 2 * SwingTime - EffectDelay, () => ShowBurst(group[1].Node.Position))
        .CallAt(seconds + 2 * SwingTime, Finish)
        .OwnedBy(GameControl.I.Run);

    /// <summary>A cube or a find vanishes by itself when it has landed, and does what it is there for.</summary>
    public static void Consume(Item item, Action done, float seconds) => new Timeline()
        .CallAt(seconds, () => ShowBurst(item.Node.Position))
        .CallAt(seconds + EffectDelay, () =>
        {
            Vanish([item], item.Node.Position);
            done();
            Use(item);
        })
        .OwnedBy(GameControl.I.Run);

    private static void Use(Item item)
    {
        if (item.Node.Tag == Consts.Tag_PropCube)
        {
            // A cube is named by the id of what it holds.
            if (Enum.TryParse<PropType>(item.Kind, out var prop))
                PropMessages.Granted.Send(prop);
        }
        else if (item.Kind == "Coin")
        {
            GameControl.I.CoinCollectCount++;
            MsgDispatcher.SendMessage(GameEvent.UPDATE_COIN_COLLECT_NUM);
        }
        else
        {
            GameControl.I.ModelCollectCount++;
            MsgDispatcher.SendMessage(GameEvent.UPDATE_MODEL_COLLECT_NUM);
        }
    }

    private static void ShowBurst(Vector3 place) => PropAction3D.Instance?.PlayEffect(Burst, place);

    private static void Vanish(IEnumerable<Item> items, Vector3 place)
    {
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_ITEM_REMOVED);
        PropAction3D.Instance?.ShakePanel(0.1f);
        GameControl.I.SendFlyStarMessage(place);
        foreach (var item in items)
            ResourceManager.Instance.RecycleItemResource(item.Node);
        SDKToolManager.Instance.VibrateStatic_Override(VibrateTime, 0);
    }

    private void Swing()
    {
        MsgDispatcher.SendMessage(GameEvent.ITEM_REMOVED, new List<string> { _kind });
        group[0].Node.Move(group[0].Node.Position - Apart, SwingTime).With(Ease.Linear);
        group[^1].Node.Move(group[^1].Node.Position + Apart, SwingTime).With(Ease.Linear);
    }

    private void Close()
    {
        var middle = group[1].Node.Position;
        group[0].Node.Move(middle, SwingTime).With(Ease.Linear);
        group[^1].Node.Move(middle, SwingTime).With(Ease.Linear);
        foreach (var item in group)
            item.Node.Scale(item.Node.LocalScale * Swell, SwingTime).With(Ease.InQuad);
    }

    private void Finish()
    {
        Vanish(group, group[1].Node.Position);
        done();
        MsgDispatcher.SendMessage(GameEvent.UPDATE_TARGET_ITEM_NUM, new List<string> { _kind });
    }
}
