using Brevonet;

namespace Ternalis;

/// <summary>What lies on a level's board.</summary>
public sealed class IndentLvConfig : BaseConfig
{
    public int id;

    /// <summary>Seconds.</summary>
    public int duration;

    /// <summary>For each kind: the model's id, groups of three, groups to clear.</summary>
    public List<int[]> stepInfo = [];

    public int collect;
    public int species;

    /// <summary>The row of <see cref="PropCubeConfig"/>; 0: none.</summary>
    public int PropCubeLevel;

    /// <summary>Groups of three of kinds that need not be cleared.</summary>
    public int SpareGroups => stepInfo.GroupBy(static step => step[0]).Where(static kind => kind.All(static step => step[2] == 0)).Sum(static kind => kind.Sum(static step => step[1]));

    public override object UniqueID => id;
}
