/*
 * Checks the outline effects and the display of box forms. One test draws in a real window and
 * compares pictures taken before and after an effect is added. The others run headless and look at
 * the cameras, including an effect on a node that has no camera.
 */
using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Tools;
using Testing;

namespace Ternalis.Tests.Match;

public sealed class OutliningTests
{
    [Theory]
    [InlineData("glow", Consts.LAYER_Additional, true)]
    [InlineData("glow", Consts.LAYER_Model, false)]
    [InlineData("edge", Consts.LAYER_Model, true)]
    [InlineData("edge", Consts.LAYER_Additional, false)]
    [InlineData("missing", Consts.LAYER_Additional, false)]
    [InlineData("boxes", Consts.LAYER_Model, true)]
    public void Effects_change_the_picture_of_their_figures_only(string effect, int layer, bool isSeen)
    {
        // The result is kept outside the callback, so that the check runs after the window's run
        // has ended.
        using var folder = new TestFolder();
        var isChanged = false;
        Run(folder, async () =>
        {
            var camera = new Node("camera") { Position = new Vector3(0, 0, -10) };
            camera.Add(new Camera { IsFlat = true, Background = new Rgba(0, 0, 1) });
            var box = new Node("box") { Layer = layer, LocalScale = new Vector3(2) };
            box.Add(new Figure { Model = Assets.Now<Model>("builtin/box"), Shading = Shading.Flat });
            box.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(new Vector3(1.2f))] });
            var plain = await Shoot(folder);
            // The glow changes only figures on the additional layer and the edge only those on the
            // model layer. A shader that isn't there must leave the picture as it was.
            Component _ = effect switch
            {
                "glow" => camera.Add(new OutLinePosEffect { downSample = 1, iteration = 1 }),
                "edge" => camera.Add(new Outline_Color { EdgeWidth = 6 }),
                "boxes" => box.Add(new ShowBoxCollider()),
                _ => camera.Add(new OutLinePosEffect { shader = "shaders/missing" }),
            };
            var shown = await Shoot(folder);
            // The files are compared byte by byte, so nothing else in the scene may move between
            // the two shots.
            isChanged = !plain.SequenceEqual(shown);
        });

        Assert.Equal(isSeen, isChanged);
    }

    [Fact]
    public void Without_a_camera_or_a_screen_effects_do_nothing()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var node = new Node("camera");
        var effect = node.Add(new OutLinePosEffect());
        App.Advance(0.1);
        // The effect has lived and gone without a camera beside it. Getting here without an
        // exception is the check for this half.
        effect.Remove();
        node.Add(new Camera());
        node.Add(new Outline_Color()).Enabled = false;
        App.Advance(0.1);

        // The edge effect draws through a camera of its own in a child node, which must be
        // switched off along with the effect.
        Assert.False(node.Child("AdditionalCam")!.Get<Camera>()!.Enabled);
    }

    [Fact]
    public void An_edge_keeps_the_view_of_a_camera_that_is_there()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var main = new Node("camera");
        main.Add(new Camera());
        var placed = new Node("AdditionalCam", main).Add(new Camera { FieldOfView = 20 });

        main.Add(new Outline_Color());
        App.Advance(0.1);

        // The camera that was placed beforehand is reused: its view of 20 stays, but its layers
        // are narrowed to the model layer.
        Assert.Equal((20, 1u << Consts.LAYER_Model), (placed.FieldOfView, placed.Layers));
    }

    private static async Task<byte[]> Shoot(TestFolder folder)
    {
        // Lets four frames pass, because the second shot is asked for right after the effect was
        // added.
        for (var i = 0; i < 4; i++)
            await Wait.FrameEnd();
        Assert.True(Pilot.Shot(folder["shot.png"]));
        // Both shots use the same file name, so the bytes are read before the next shot replaces
        // them.
        return File.ReadAllBytes(folder["shot.png"]);
    }

    /// <summary>
    /// Needs a real window, as Headless gives no picture to compare. The quality is set before the
    /// visit builds its scene.
    /// </summary>
    private static void Run(TestFolder folder, Func<Task> visit) =>
        Windowed.Run(new AppOptions { Name = "test", DataFolder = folder["data"], ContentFolder = Repository.Content }, () =>
        {
            Quality.Level = QualityLevel.High;
            return visit();
        });
}
