/*
 * Loads the theme in headless sessions, once from the repository's content to try each style on an
 * element, and once from a damaged file to see which errors are logged and when.
 */
using System.Xml.Linq;
using Diorama.Scenes;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class ThemeTests
{
    // Mistakes in the theme log errors, which fail the test at the end of the session.
    [Fact]
    public void Every_style_can_be_used()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var theme = Session.Current.Ui.Theme;
        Assert.NotEmpty(theme.StyleNames);
        foreach (var name in theme.StyleNames)
        {
            // A style with a "panel" entry is tried on a button, the others on a plain text.
            var element = theme.Style(name)!.ContainsKey("panel") ? "button" : "text";
            var layout = new Template(XElement.Parse($"""<ui><{element} name="It" style="{name}" text="Text"/></ui>"""), name);
            Assert.NotNull(layout.Create().Named<UiNode>("It"));
        }
    }

    [Fact]
    public void A_damaged_theme_is_named_and_ends_the_game_with_a_message()
    {
        using var files = new UiFiles(("ui/theme.xml", "<theme fonts=''>\n<color name='gold"), ("fonts/main.ttf", ""));
        Assert.Equal(["fonts/main.ttf"], Session.Current.Ui.Theme.Fonts);
        Assert.Matches("ui/theme.xml.*Line 2", Assert.Single(files.TakeErrors()));
        // The message to the player is logged only in the following frame.
        App.Step();
        Assert.Contains("install the game anew", files.TakeErrors()[0]);
    }
}
