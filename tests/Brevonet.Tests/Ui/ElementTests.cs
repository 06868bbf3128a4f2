using Brevonet.Tests.Resources;
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class ElementTests
{
    [Fact]
    public void An_older_picture_that_comes_later_is_dropped()
    {
        using var game = UiGame.Start(("uiatlas/main/coin.png", PackTests.Small), ("textures/sea.png", PackTests.Wide));
        var picture = new Picture();
        picture.SetSprite("coin", "main");
        TestGame.Advance(0.5);

        picture.SetTexturesSprite("sea");
        picture.SetSprite("coin", "main");
        TestGame.Advance(0.5);

        Assert.Equal("coin", picture.Sprite!.Name);
    }

    [Fact]
    public void A_click_goes_through_to_each_element_below_once()
    {
        using var game = UiGame.Start();
        var clicked = new List<string>();
        var buttons = new[] { "low", "high", "veil", "top veil" }.Select(name => new Button(name) { Size = new(100) }).ToArray();
        foreach (var button in buttons)
            button.AddClick(() => clicked.Add(button.Name));
        foreach (var veil in buttons[2..])
            veil.Add(new ClickThroughUI_Origin());

        Pilot.Tap(buttons[3]);
        TestGame.Advance(0.1);

        Assert.Equal(["top veil", "veil", "high", "low"], clicked);
    }
}
