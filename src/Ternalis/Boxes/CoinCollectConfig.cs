using Brevonet;

namespace Ternalis;

/// <summary>Coins to find on the board. Row 1 is the first round, row 2 every other.</summary>
public sealed class CoinCollectConfig : BaseConfig
{
    public int ID;
    public int IsOpen;

    /// <summary>First and last day; 0 is Sunday.</summary>
    public int[] OpenWeekTime = [];

    /// <summary>Fewest and most objects in a level.</summary>
    public int[] ModelRandom = [];

    public List<ListArrayInt> Gift = [];
    public int Target;

    public override object UniqueID => ID;
}
