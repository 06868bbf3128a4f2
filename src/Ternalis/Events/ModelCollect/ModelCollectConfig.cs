using Brevonet;

namespace Ternalis;

/// <summary>Finds to collect on the board.</summary>
public sealed class ModelCollectConfig : BaseConfig
{
    public int ID;
    public int IsOpen;

    /// <summary>The day it begins, 0 is Sunday, and its length in days.</summary>
    public int[] OpenWeekTime = [];

    /// <summary>Fewest and most objects in a level.</summary>
    public int[] ModelRandom = [];

    /// <summary>One for each stage, like <see cref="Target"/>.</summary>
    public List<ListArrayInt> Gift = [];

    public int[] Target = [];
    public int ModelType;

    public override object UniqueID => ID;
}
