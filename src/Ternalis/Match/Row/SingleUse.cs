namespace Ternalis;

/// <summary>What the objects are there for that vanish by themselves: cubes hold props, others are counted.</summary>
internal static class SingleUse
{
    private const string Coin = "Coin";

    public static Action Of(Item item)
    {
        // A cube is named by the id of the prop that it holds.
        if (item.Node.Tag == Consts.Tag_PropCube)
            return Enum.TryParse<PropType>(item.Kind, out var prop) ? () => PropMessages.Granted.Send(prop) : () => { };
        return item.Kind == Coin ? CountCoin : CountThing;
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
