using Brevonet;

namespace Ternalis;

/// <summary>The contents of a level's board.</summary>
public sealed class IndentLvConfig : BaseConfig
{
    public int id;

    /// <summary>Seconds.</summary>
    public int duration;

    /// <summary>Each entry: the model's id, its number of groups of three, and the groups to clear.</summary>
    public List<int[]> stepInfo = [];

    public int collect;
    public int species;

    /// <summary>Id in <see cref="PropCubeConfig"/>; 0: none.</summary>
    public int PropCubeLevel;

    /// <summary>Number of groups whose kinds don't have to be cleared.</summary>
    public int SpareGroups => stepInfo.GroupBy(static step => step[0]).Where(static kind => kind.All(static step => step[2] == 0)).Sum(static kind => kind.Sum(static step => step[1]));

    public override object UniqueID => id;
}
