/*
 * Checks the tables of the levels after the first against each other, so that an edit in one that
 * does not fit the others fails here.
 */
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
            Assert.All(level.Toys, toy => Assert.True(tables.dicIndentPrefabSize.ContainsKey(toy.Id) && toy.Wanted <= toy.Groups));
            Assert.InRange(level.Toys.Count(toy => toy.Wanted > 0), 1, MostWanted);
            Assert.Contains(level.Toys, toy => toy is { Groups: > 0, Wanted: 0 });
            var cubes = tables.dicPropCube.GetValueOrDefault(level.PropCubeLevel)?.countList.Sum() ?? 0;
            // The stored count must equal three toys for each group plus the cubes, which are none
            // if the level's cube entry is missing.
            Assert.Equal(level.Toys.Sum(toy => toy.Groups * LevelRules.GroupSize) + cubes, tables.dicLevelsA[level.id].itemCount);
        });
    }
}
