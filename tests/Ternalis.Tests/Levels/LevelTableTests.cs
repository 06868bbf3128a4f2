namespace Ternalis.Tests.Levels;

public sealed class LevelTableTests
{
    private const int MostWanted = 6; // the strip above the board has room for these

    [Fact]
    public void Every_level_wants_what_it_has_and_leaves_lightning_something_to_strike()
    {
        using var game = new Game();
        var tables = ConfigMgr.Instance;

        Assert.All(tables.dicIndentLv.Values.Where(level => level.id > 1), level =>
        {
            Assert.All(level.stepInfo, step => Assert.True(tables.dicIndentPrefabSize.ContainsKey(step[0]) && step[2] <= step[1]));
            Assert.InRange(level.stepInfo.Count(step => step[2] > 0), 1, MostWanted);
            Assert.Contains(level.stepInfo, step => step[1] > 0 && step[2] == 0);
            var cubes = tables.dicPropCube.GetValueOrDefault(level.PropCubeLevel)?.countList.Sum() ?? 0;
            Assert.Equal(level.stepInfo.Sum(step => step[1] * LevelRules.GroupSize) + cubes, tables.dicLevelsA[level.id].itemCount);
        });
    }
}
