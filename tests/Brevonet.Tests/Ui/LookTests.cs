/*
 * Checks the colour gradient that a component gives a text while it is enabled, and the grey and
 * bright looks of pictures and buttons. The second test is one chain of calls in which each
 * assertion depends on the calls before it.
 */
using Diorama;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class LookTests
{
    /// <summary>
    /// The centre does not change the colour in the middle, which is 0.5 for both 0.5 and 0.2. At 0
    /// only the lower colour is left, at 1 only the upper one.
    /// </summary>
    [Theory]
    [InlineData(0.5f, "0 0.5 1")]
    [InlineData(0.2f, "0 0.5 1")]
    [InlineData(0f, "0 0")]
    [InlineData(1f, "1 1")]
    public void A_text_runs_from_its_lower_colour_to_its_upper_one(float center, string reds)
    {
        using var game = UiGame.Start();
        var text = new Label();
        var colors = text.Add(new TextVerticalGradientTwoColor { center = center, bottomColor = new Rgba(0, 0, 0), topColor = new Rgba(1, 1, 1) });
        Assert.Equal(reds, string.Join(" ", text.Gradient!.Stops.Select(stop => stop.Color.R)));
        colors.Enabled = false;
        Assert.Null(text.Gradient);
    }

    [Fact]
    public void A_picture_turns_grey_alone_and_a_button_with_all_its_pictures()
    {
        using var game = UiGame.Start();
        var button = new Button();
        var picture = new Picture("", button);
        var price = new Label("", button);
        picture.SetGray(true);
        Assert.Equal((Look.Grey, Look.Plain, Look.Plain), (picture.OwnLook, picture.Look, button.OwnLook));
        button.SetGray(true);
        // The button passes its look on to its pictures, but the label keeps its own.
        Assert.Equal((Look.Grey, Look.Plain), (picture.OwnLook, price.OwnLook));
        picture.SetGray(false); // the last call for an element counts
        Assert.Equal((Look.Plain, Look.Grey, Look.Plain), (picture.OwnLook, button.OwnLook, button.Look));
        picture.SetLight(true, brightness: 2);
        Assert.Equal((Look.Bright, 2), (picture.OwnLook, UiRoot.Brightness));
        button.SetLight(true);
        // The brightness is shared through UiRoot, so this call without a value replaces the 2
        // with the default of 1.5.
        Assert.Equal(1.5f, UiRoot.Brightness);
    }
}
