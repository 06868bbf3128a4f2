/*
 * Checks where the objects of a level appear and how many of each kind it holds and asks for. The
 * grids are computed from a board area alone, and the counts from a list of kinds, so no game is
 * started.
 */
using System.Numerics;
using Diorama;

namespace Ternalis.Tests.Match;

public sealed class LevelObjectsTests
{
    private static readonly BoardArea Board = new(Left: 0, Right: 18, Near: 0, Far: 21.6f);

    [Fact]
    public void Objects_are_born_in_shifted_layers()
    {
        var grid = new BirthGrid(Board);

        Assert.Equal((12, 16), (grid.Layer(0).Count(), grid.Layer(1).Count()));
        Assert.Equal(new Vector3(2.25f, 3.25f, 0.9f), grid.Layer(0).First());
        Assert.Equal(new Vector3(0, 5.5f, 0.9f), grid.Layer(1).First());
        Assert.Equal((6, 4), (grid.RoomyLayer(0).Count(), grid.RoomyLayer(1).Count()));
    }

    [Fact]
    public void Every_place_is_used_once_from_the_lowest_layer_up()
    {
        var grid = new BirthGrid(Board);
        var places = new BirthPlaces(grid.Layer, new Rng(1));

        // Takes 28 places, the 12 of layer 0 and then the 16 of layer 1. The order within a layer
        // is left open, so sets are compared.
        var taken = Enumerable.Range(0, 28).Select(_ => places.Take()).ToList();

        Assert.Equal(grid.Layer(0).ToHashSet(), taken[..12].ToHashSet());
        Assert.Equal(grid.Layer(1).ToHashSet(), taken[12..].ToHashSet());
    }

    [Fact]
    public void Objects_from_the_row_land_on_a_grid_of_their_own()
    {
        var places = LandingGrid.Of(Board with { Far = 13.5f });

        Assert.Equal(24, places.Count);
        Assert.Equal([7, 11.5f, 16], places.Select(place => place.Y).Distinct());
    }

    [Fact]
    public void A_level_may_list_a_toy_several_times()
    {
        var objects = new LevelObjects();
        objects.AddKind("bear", groups: 2, wanted: 1);
        objects.AddKind("bear", groups: 1, wanted: 0);
        objects.AddKind("duck", groups: 1, wanted: 0);
        objects.AddCubes([3002, 3002], [1, 2]);

        // A group is three toys: bears have 2 + 1 groups, so 9. Cubes are counted singly, 1 + 2,
        // and targets are counted in groups.
        Assert.Equal(new Dictionary<string, int> { ["bear"] = 9, ["duck"] = 3, ["PropCube/3002"] = 3 }, objects.Counts);
        Assert.Equal(new Dictionary<string, int> { ["bear"] = 1 }, objects.Targets);
    }

    [Fact]
    public void A_level_asks_for_no_more_than_it_has()
    {
        var objects = new LevelObjects();
        objects.AddKind("bear", groups: 3, wanted: 2);

        // Of 9 bears 6 are wanted, so three can go freely. The fourth loss leaves 5, too few for
        // two groups, and lowers the target to one. The seventh leaves 2 and lowers it again.
        Assert.Equal([false, false, false, true, false, false, true], Enumerable.Range(0, 7).Select(_ => objects.Lose("bear")));
    }
}
