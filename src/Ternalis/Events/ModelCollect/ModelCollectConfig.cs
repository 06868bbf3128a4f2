using Brevonet;

namespace Ternalis;

public sealed class ModelCollectConfig : BaseConfig
{
    public int ID;
    public int IsOpen;
    public int[] OpenWeekTime = []; // first weekday (0 is Sunday) and length in days
    public int[] ModelRandom = []; // minimum and maximum number in a level
    public List<ListArrayInt> Gift = []; // for each stage, like the targets
    public int[] Target = [];
    public int ModelType;

    public override object UniqueID => ID;
}
