/*
 * Checks how PressCounter tells clicks, double clicks and long presses apart, on a UI button and
 * on a solid in the scene, and how layouts set it up. The first test sends real presses to the
 * middle of the screen and compares the events heard; the second reads a layout from memory and
 * looks at the created elements.
 */
using System.Numerics;
using System.Text;
using Brevonet;
using Diorama;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Ternalis.Tests.Windows;

public sealed class PressTests
{
    /// <summary>
    /// Events in the order they came; Expect empties it, so the second counter starts afresh.
    /// </summary>
    private readonly List<string> _heard = [];

    /// <summary>
    /// Three quick clicks must give one "double" and no "click" besides, and holding for 1.2
    /// seconds gives "press" alone.
    /// </summary>
    [Theory]
    [InlineData(1, 0.1, "click")]
    [InlineData(3, 0.1, "double")]
    [InlineData(1, 1.2, "press")]
    public void Clicks_close_together_are_one_double_click(int clicks, double seconds, string heard)
    {
        using var session = Headless.Start();
        Expect(new UiNode("element") { Size = new(100) }.Add(new ButtonExtension()));
        // Removes the button, which would otherwise still lie under the same point as the toy.
        Stage.Scene.DestroyChildren();
        UiRoot.Of(UiLayer.UIMain).DestroyChildren();
        // The toy is hit only through a camera: from z = -10 the middle of the screen meets the
        // box at the origin.
        new Node("eye") { Position = new(0, 0, -10) }.Add(new Camera());
        var toy = new Node("toy");
        toy.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(new(2))] });
        Expect(toy.Add(new Click2DExtension()));

        void Expect(PressCounter counter)
        {
            counter.responseOnceByPress = true;
            counter.onClick += () => _heard.Add("click");
            counter.onDoubleClick += () => _heard.Add("double");
            counter.onPress += () => _heard.Add("press");
            for (var i = 0; i < clicks; i++)
            {
                Pilot.Press(new Vector2(View.Width, View.Height) / 2);
                App.Advance(seconds);
                Pilot.Release();
                App.Advance(0.05);
            }
            // Waits until no further event can come, so that a late or extra one is noticed.
            App.Advance(1);
            Assert.Equal([heard], _heard);
            _heard.Clear();
        }
    }

    [Fact]
    public void Layouts_can_tell_clicks_from_presses_and_have_red_dots()
    {
        using var game = new Game();
        using var files = Assets.AddFiles(new Dictionary<string, Func<byte[]>>
        {
            ["ui/presses.xml"] = () => Encoding.UTF8.GetBytes("""
                <ui>
                  <button name="Buy"><presses time="2"/><reddot dot="Dot" types="Text_test1 Text_test2"/></button><box name="Dot"/>
                  <node name="Toy"><solid kind="fixed"/><presses double="0.3" once="true"/></node>
                </ui>
                """),
        });
        var window = Assets.Now<Template>("ui/presses")!.Create();

        // The same tag creates a ButtonExtension on a button and a Click2DExtension on a node with
        // a solid.
        Assert.Equal(2, window.Named<ButtonExtension>("Buy")!.pressDurationTime);
        Assert.True(window.Named<Click2DExtension>("Toy")!.responseOnceByPress);
        App.Step();
        // Nothing is new yet.
        Assert.False(window.Named<UiNode>("Dot")!.Active);
    }
}
