using Brevonet;

namespace Ternalis;

/// <summary>The contents of a level's board.</summary>
public sealed class IndentLvConfig : BaseConfig
{
    public int id;
    public int duration; // seconds
    public List<int[]> stepInfo = []; // each: the model's id, its groups of three, and the groups to clear
    public int collect;
    public int species;
    public int PropCubeLevel; // id in PropCubeConfig; 0: none

    // Groups whose kinds don't have to be cleared.
    public int SpareGroups => stepInfo.GroupBy(static step => step[0]).Where(static kind => kind.All(static step => step[2] == 0)).Sum(static kind => kind.Sum(static step => step[1]));

    public override object UniqueID => id;
}
