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

    public IEnumerable<LevelToy> Toys => stepInfo.Select(static step => new LevelToy(step[0], step[1], step[2])); // a kind may appear several times

    // Groups whose kinds don't have to be cleared.
    public int SpareGroups => Toys.GroupBy(static toy => toy.Id).Where(static kind => kind.All(static toy => toy.Wanted == 0)).Sum(static kind => kind.Sum(static toy => toy.Groups));

    public override object UniqueID => id;
}
