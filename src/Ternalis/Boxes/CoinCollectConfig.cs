using Brevonet;

namespace Ternalis;

// Coins to collect on the board. Row 1 is the first round, row 2 all others.
public sealed class CoinCollectConfig : BaseConfig
{
    public int ID;
    public int IsOpen;
    public int[] OpenWeekTime = []; // first and last weekday; 0 is Sunday
    public int[] ModelRandom = []; // minimum and maximum number in a level
    public List<ListArrayInt> Gift = [];
    public int Target;

    public override object UniqueID => ID;
}
