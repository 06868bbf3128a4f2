using Brevonet;

namespace Ternalis;

public sealed class BuildMapConfig : BaseConfig
{
    public int ID;
    public string chapterName = "";
    public string chapterIcon = "";
    public string resName = "";
    public string[] buildList = [];
    public List<ListArrayInt> chapterReward = [];
    public int unlockCost;
    public string remark = "";

    public override object UniqueID => ID;
}
