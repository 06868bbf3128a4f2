namespace Ternalis;

/// <summary>What the objects are there for that vanish by themselves: cubes hold props, others are counted.</summary>
internal static class SingleUse
{
    private const string Coin = "Coin";

    public static Action Of(Item item)
    {
        // When it acts, the object is gone.
        var kind = item.myName;
        if (item.Node.Tag == Consts.Tag_PropCube)
            return () => Models.Get<SlotItemModel>().CheckPropCube(isCube: true, kind);
        return kind == Coin ? CountCoin : CountThing;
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
