using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Ui;
using Ternalis;
using Testing;
using Workshop.Tours;

namespace Workshop.Tests;

public class LanguageTests
{
    // Texts count as too long if they must shrink below this share of their size.
    private const float Smallest = 0.75f;

    [Fact]
    public void Every_text_has_room_in_every_language()
    {
        using var folder = new TestFolder();
        using var session = Headless.Start(new AppOptions { Name = "Ternalis", Host = HostKind.Headless, ContentFolder = Repository.Content, DataFolder = folder["user"] }, MineGameMain.Boot);
        SampleGame.UntilPlaying();
        SampleGame.GoHome();
        List<string> tight = [.. FindTight(Route.AtHome)];
        SampleGame.StartLevel();
        tight.AddRange(FindTight(Route.InLevel));

        Assert.True(tight.Count == 0, string.Join('\n', tight));
    }

    // A window without a stop is missing in tests and tours.
    [Fact]
    public void Every_window_is_part_of_the_tour() =>
        Assert.Empty(WindowClasses.All.Concat(WindowClasses.Packaged).Select(window => window.Name).Except([.. Route.Passed, .. Route.AtHome.Concat(Route.InLevel).Select(stop => stop.Window)]));

    private static IEnumerable<string> FindTight(IReadOnlyList<WindowSample> stops)
    {
        foreach (var language in Enum.GetValues<ELangType>().Where(language => GlobalData.localELangLibrary.Has(language)))
        {
            GameFrameEntry.GetModule<LangModule>().LangType = language;
            foreach (var stop in stops)
            {
                // A window that fails to start closes at once.
                var close = SampleGame.Visit(stop);
                if (close is null)
                    yield return $"{stop.Window} doesn't stay open.";
                foreach (var label in Enum.GetValues<EUINode>().SelectMany(layer => UIModule.GetUINode(layer).All<Label>(inactive: true)))
                    if (!Fits(label))
                        yield return $"{language} {stop.Window} {label.Name}: {label.Text}";
                close?.Invoke();
                App.Advance(0.3);
            }
        }
    }

    private static bool Fits(Label label)
    {
        var (room, size, shrink) = (label.Size, label.FontSize, label.Shrink);
        (label.FontSize, label.Shrink) = (size * Smallest, false);
        var text = label.TextSize;
        (label.FontSize, label.Shrink) = (size, shrink);
        // The space above the first line and below the last one may overlap the edge.
        return text.X <= room.X + 1 && text.Y <= room.Y + 0.5f * size;
    }
}
