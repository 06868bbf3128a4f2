using Brevonet.Tests.Ui;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet.Tests.Effects;

public sealed class EffectTests
{
    private static EffectModule Effects => GameFrameEntry.GetModule<EffectModule>();

    [Fact]
    public void An_effect_ends_after_its_time_or_when_it_is_closed()
    {
        using var game = Start();
        var (brief, lasting) = (Effects.Show(1, null), Effects.Show(2, null));
        TestGame.Advance(0.5);
        Assert.Equal(2, Shown);
        TestGame.Advance(0.8);
        Assert.Null(Effects.Get(brief));
        Assert.Equal(1, Shown);
        Effects.Close(lasting);
        Assert.Equal(0, Shown);
    }

    [Fact]
    public void What_is_closed_while_it_loads_or_does_not_exist_never_shows()
    {
        using var game = Start();
        Effects.Close(Effects.Show(2, null));
        Assert.Equal(-1, Effects.Show(99, null));
        var lost = Effects.Show(3, null);
        TestGame.Advance(0.5);

        Assert.Equal(0, Shown);
        Assert.Null(Effects.Get(lost));
        Assert.Equal(2, game.TakeErrors().Count);
    }

    [Fact]
    public void An_effect_lies_just_above_its_window()
    {
        using var game = Start();
        var window = new UiNode("window", UiRoot.Of(UiLayer.UIWindow)) { Sort = new UiSort(UiLayer.UIWindow, 13) };
        Effects.Show(2, new UiNode("icon", window));
        Assert.Equal(new UiSort(UiLayer.UIWindow, 14), ((UiNode)window.Children[0].Children[0]).Sort);
    }

    private static int Shown => UiRoot.Of(UiLayer.Top).All<Node>().Count(node => node.Name == "spark");

    private static TestGame Start()
    {
        var game = UiGame.Start(("effect/ui/flash.xml", """<node name="spark"/>"""));
        Effects.SetEffectData(new EffectData[]
        {
            new() { id = 1, res = "flash", duration = 1 },
            new() { id = 2, res = "flash" },
            new() { id = 3, res = "none" },
        }.ToDictionary(effect => effect.id));
        return game;
    }
}
