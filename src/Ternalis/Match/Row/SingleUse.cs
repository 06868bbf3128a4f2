namespace Ternalis;

/// <summary>What the objects are there for that vanish by themselves: cubes hold props, others are counted.</summary>
internal static class SingleUse
{
    private const string Coin = "Coin";

    public static Action Of(Item item)
    {
        var (isCube, kind) = (item.Node.Tag == Consts.Tag_PropCube, item.myName);
        return isCube ? () => Models.Get<SlotItemModel>().CheckPropCube(isCube, kind) : kind == Coin ? CountCoin : CountThing;
    }

    private static void CountCoin()
    {
        GameControl.I.CoinCollectCount++;
        LevelMessages.CoinFound.Send();
    }

    private static void CountThing()
    {
        GameControl.I.ModelCollectCount++;
        LevelMessages.ThingFound.Send();
    }
}
