using Brevonet;

namespace Ternalis;

/// <summary>Treasures to collect on the board.</summary>
public sealed class ModelCollectConfig : BaseConfig
{
    public int ID;
    public int IsOpen;

    /// <summary>First weekday (0 is Sunday) and length in days.</summary>
    public int[] OpenWeekTime = [];

    /// <summary>Minimum and maximum number in a level.</summary>
    public int[] ModelRandom = [];

    /// <summary>One per stage, like <see cref="Target"/>.</summary>
    public List<ListArrayInt> Gift = [];

    public int[] Target = [];
    public int ModelType;

    public override object UniqueID => ID;
}
