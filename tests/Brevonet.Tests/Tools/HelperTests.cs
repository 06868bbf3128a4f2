/*
 * Checks small framework helpers: list and set pools, a switch for testers, the lookup of
 * procedures, fixed physics handles, stored texts, old asset lists and copies of nodes. Except for
 * the asset lists, each test works within a TestGame that is disposed at its end. Where a result
 * depends on time, App.Step or App.Advance must run before it is read. The attribute on the test
 * class and the nested Procedure type are the data of the lookup test.
 */
using System.Numerics;
using Diorama;
using Diorama.Scenes;

namespace Brevonet.Tests.Tools;

// Small helpers of the framework that this program's own game doesn't use.
[ProcedureType(typeof(Procedure))]
public sealed class HelperTests
{
    [Fact]
    public void Collections_come_back_empty_and_are_never_given_to_two_callers()
    {
        using var game = new TestGame();
        var list = TempListPool<HelperTests>.Get();
        list.Add(this);
        TempListPool<HelperTests>.Release(list);
        // The second release of one list logs a single error and must not store it again, or two
        // later callers of Get would share it.
        TempListPool<HelperTests>.Release(list);
        Assert.Single(game.TakeErrors());
        Assert.Same(list, TempListPool<HelperTests>.Get());
        Assert.Empty(list);
        Assert.NotSame(list, TempListPool<HelperTests>.Get());

        var set = SetRecycler<HelperTests>.Get();
        set.Add(this);
        SetRecycler<HelperTests>.Release(set);
        Assert.Empty(SetRecycler<HelperTests>.Get());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Testers_see_what_a_release_hides(bool isRelease)
    {
        using var game = new TestGame();
        AppSetting.IsVersionPackage = isRelease;
        var node = new Node("for testers");
        node.Add(new ReleaseVerSwitch());
        App.Step();
        Assert.Equal(!isRelease, node.Active);
    }

    [Fact]
    public void Procedures_are_found_by_the_classes_that_name_them()
    {
        using var game = new TestGame();
        Assert.Equal([typeof(Procedure)], ProcedureManager.FindProcedureTypes());
    }

    [Fact]
    public void Fixed_handles_are_called_for_every_step_of_the_physics()
    {
        using var game = new TestGame();
        var steps = 0;
        var id = UpdateManager.AddFixedHandle(() => steps++);
        App.Step();
        // Drops the steps counted while the handle was being taken up, so that the next second
        // alone is measured.
        steps = 0;
        App.Advance(1, 0.1);
        // The tolerance allows one step more or less, as the second need not begin on a step
        // boundary.
        Assert.Equal(1 / Clock.FixedStep, steps, 1.1);

        UpdateManager.RemoveHandleById(id);
        App.Step();
        steps = 0;
        App.Advance(1, 0.1);
        Assert.Equal(0, steps);
    }

    [Fact]
    public void Texts_by_key_outlive_the_program()
    {
        using var game = new TestGame();
        FileManager.Instance.SaveWebGLFile("note", "kept");
        App.Quit();
        App.Step();
        game.Restart();
        Assert.Equal(("kept", ""), (FileManager.Instance.ReadWebGLFile("note"), FileManager.Instance.ReadWebGLFile("another")));
    }

    [Theory]
    [InlineData("a|b|ff|12", true, "a|ff|12|True|7")]
    [InlineData("a|b|ff|12", false, "a|ff|12|False|0")]
    [InlineData("a|b|ff|12|9", true, "a|ff|12|True|9")]
    public void Old_asset_lists_can_be_read(string line, bool isStreaming, string expected)
    {
        // The first line is a header and "short|line" has too few fields, so one entry remains.
        // Without a fifth field, a streaming list takes the header's 7 and another list 0; a fifth
        // field of 9 wins over both.
        using var list = new ABResInfo($"7|dev\n{line}\nshort|line\n", isStreaming);
        Assert.Equal(expected, Assert.Single(list.dicFileInfo).Value.GetFileString());
    }

    [Fact]
    public void Copies_look_like_their_originals()
    {
        using var game = new TestGame();
        var original = new Node("toy") { LocalScale = new Vector3(2), Tag = "row" };
        _ = new Node("hat", original) { LocalPosition = Vector3.UnitY };

        var copy = GlobalEngineAPI.Instantiate(original, Vector3.UnitX, Quaternion.Identity);

        Assert.Equal((Vector3.UnitX, new Vector3(2), "row"), (copy.Position, copy.LocalScale, copy.Tag));
        Assert.Equal(Vector3.UnitY, copy.Child("hat")!.LocalPosition);
        // The copy stands at UnitX, so zero shows that its position is not carried over.
        Assert.Equal(Vector3.Zero, Utils.AddChildByGUI(original, copy)!.LocalPosition);
    }

    private sealed class Procedure : ProcedureBase;
}
