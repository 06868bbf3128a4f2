/*
 * Checks small visual behaviours: a light flash, three turning components, outlines shared by
 * model, and the search for enclosed places in a cube lattice. The first two tests run a whole
 * game, the outline test only a headless session, and the lattice test bare objects without an
 * engine session.
 */
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Testing;

namespace Ternalis.Tests.Match;

public sealed class DecorationTests
{
    [Fact]
    public void The_light_flashes_before_a_toy_falls_and_is_then_as_before()
    {
        using var game = new Game();
        var usual = Lighting.Ui.Power;

        RowMessages.FlashLight.Send();
        App.Advance(0.25);
        Assert.Equal(0.5f, Lighting.Ui.Power, tolerance: 0.1f);
        App.Advance(0.25);
        Assert.Equal(1.2f, Lighting.Ui.Power, tolerance: 0.1f);

        App.Advance(0.6);
        // After 1.1 seconds in all the power must be exactly the value read before the message,
        // hence no tolerance here.
        Assert.Equal(usual, Lighting.Ui.Power);
    }

    [Fact]
    public void Decorations_turn_at_their_speeds()
    {
        using var game = new Game();
        var (rays, ticket, gift) = (new Node("rays", Stage.Lasting), new Node("ticket", Stage.Lasting), new Node("gift", Stage.Lasting));
        rays.Add(new RotateLight());
        ticket.Add(new TicketRotate { speed = 90 });
        gift.Add(new GiteItemMove());

        App.Advance(1);

        // This one turns backwards by 72 degrees in the second, which reads as 288.
        Assert.Equal(360 - 72, rays.LocalAngles.Z, tolerance: 3);
        Assert.Equal(90, ticket.LocalAngles.Z, tolerance: 3);
        Assert.Equal(100, gift.LocalAngles.Y, tolerance: 3);
    }

    [Fact]
    public void All_objects_of_one_model_get_the_outline()
    {
        using var session = Headless.Start();
        var figures = new[] { "box", "box", "ball" }.Select(model => new Node(model).Add(new Figure { Model = Assets.Now<Model>($"builtin/{model}") })).ToList();

        // Only the first box gets the component, yet the second must be outlined as well, because
        // the two share a model.
        figures[0].Node.Add(new RotateDemo());
        App.Step();

        Assert.Equal([true, true, false], figures.Select(figure => figure.Outline is not null));
    }

    // A lattice of one layer: # is a cube, . an empty place, o one that is open to the outside, x one that is enclosed.
    [Theory]
    [InlineData("#.#|#.o|###", true, "#o#|#oo|###")]
    [InlineData("###|#..|###", false, "###|#xx|###")]
    [InlineData("#..|#..|##o", true, "#oo|#oo|##o")]
    public void Empty_places_are_outside_if_a_path_leads_out(string before, bool isOpen, string after)
    {
        // The position of a character is the number of its CubeState, so the same string serves to
        // read and to print a lattice. Its order must follow the enum.
        const string states = "#.ox";
        var lattice = new List<List<List<CubeModel>>> { new() };
        var rows = before.Split('|');
        for (var row = 0; row < rows.Length; row++)
            lattice[0].Add([.. rows[row].Select((state, column) => new CubeModel(lattice, row * rows[0].Length + column) { state = (CubeState)states.IndexOf(state) })]);
        foreach (var cube in lattice[0].SelectMany(row => row))
            cube.Init();

        // The centre is asked. In ###|#..|### the two empty places reach the right edge but touch
        // no o, so they count as enclosed: the edge itself is no way out.
        Assert.Equal(isOpen, lattice[0][1][1].IsOutSide());
        Assert.Equal(after, string.Join('|', lattice[0].Select(row => string.Concat(row.Select(cube => states[(int)cube.state])))));
    }
}
