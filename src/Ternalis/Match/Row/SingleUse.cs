using System.Numerics;

namespace Ternalis;

// Some objects disappear by themselves: cubes trigger props, others are counted.
internal static class SingleUse
{
    private const string Coin = "Coin";

    public static Action Of(Item item, Vector3 place)
    {
        // Read now, because the object is already in the pool when the action runs.
        var kind = item.myName;
        if (item.Node.Tag == Consts.Tag_PropCube)
        {
            // The time of a picked stopwatch counts, although it only comes after the burst.
            GameControl.I.Run.Rules.Clock.AwaitsGift |= kind == $"{(int)PropType.CLOCK}";
            return () => Slots.CheckPropCube(isCube: true, kind);
        }
        return () =>
        {
            GameControl.I.Run.FindPlace = place;
            if (kind == Coin)
                CountCoin();
            else if (kind == Consts.Spring_Activity_Model_Name)
                PropMessages.FirecrackerFound.Send();
            else
                CountThing();
        };
    }

    private static void CountCoin()
    {
        Sounds.Play(AudioParams.AUDIO_ADD_COIN);
        GameControl.I.CoinCollectCount++;
        LevelMessages.CoinFound.Send();
    }

    private static void CountThing()
    {
        GameControl.I.ModelCollectCount++;
        LevelMessages.FindTaken.Send();
    }
}
