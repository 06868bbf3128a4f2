using Brevonet;

namespace Ternalis;

public sealed class CardConfig : BaseConfig
{
    public int Id;
    public string Name = "";
    public int RiddlesID;
    public int itemNum;
    public string[] ItemList = [];
    public string[] LevelList = [];
    public int[] NumList = [];
    public int[] RewardList = [];
    public int FullReward;
    public int Version;

    public override object UniqueID => Id;
}
