using Brevonet;

namespace Ternalis;

/// <summary>Coins to collect on the board. Row 1 is the first round, row 2 all others.</summary>
public sealed class CoinCollectConfig : BaseConfig
{
    public int ID;
    public int IsOpen;

    /// <summary>First and last weekday; 0 is Sunday.</summary>
    public int[] OpenWeekTime = [];

    /// <summary>Minimum and maximum number in a level.</summary>
    public int[] ModelRandom = [];

    public List<ListArrayInt> Gift = [];
    public int Target;

    public override object UniqueID => ID;
}
