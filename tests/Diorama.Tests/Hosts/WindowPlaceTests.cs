/*
 * Checks where a window opens. The theories call WindowPlace.Fit directly with made-up screens,
 * while the last test runs a whole windowed app on a data folder of its own and reads back what it
 * wrote to window.txt.
 */
using Diorama.Hosts;
using Diorama.Motion;
using Testing;
using Place = Diorama.Hosts.WindowPlace.Place;

namespace Diorama.Tests.Hosts;

public sealed class WindowPlaceTests
{
    // A small screen with a larger one on its right.
    private static readonly Place[] Screens = [new(0, 0, 1366, 768), new(1366, 0, 1920, 1080)];

    /// <summary>
    /// An unknown or lost place is centred on the present screen: (1366 - 400) / 2 = 483. A known
    /// one moves only as far as needed: 768 - 500 = 268. Too large a window shrinks in proportion:
    /// 652 * 540 / 960 gives 367.
    /// </summary>
    [Theory]
    [InlineData("first, too high for the screen", false, 0, 0, 540, 960, 499, 58, 367, 652)]
    [InlineData("where it was left", true, 1500, 80, 540, 960, 1500, 80, 540, 960)]
    [InlineData("below the edge since the screen is smaller", true, 600, 500, 400, 500, 600, 268, 400, 500)]
    [InlineData("on a screen that is gone", true, 4000, 80, 400, 500, 483, 134, 400, 500)]
    [InlineData("larger than its screen", true, 1500, 80, 2160, 3840, 1500, 80, 516, 918)]
    public void A_window_opens_where_it_can_be_seen_whole(string story, bool isKnown, int x, int y, int width, int height, int newX, int newY, int newWidth, int newHeight)
    {
        var place = WindowPlace.Fit(new Place(x, y, width, height), isKnown, Screens, present: 0);

        // The story is on both sides only so that a failure names its case.
        Assert.Equal((story, new Place(newX, newY, newWidth, newHeight)), (story, place));
    }

    [Theory]
    [InlineData("Windows at 100 %", 540, 960, 1920, 1080, 48)]
    [InlineData("Windows at 150 %", 810, 1440, 1920, 1080, 72)]
    [InlineData("a small Mac", 540, 960, 1440, 900, 65)]
    public void The_first_window_stays_clear_of_the_taskbar_and_the_Dock(string story, int width, int height, int screenWidth, int screenHeight, int panel)
    {
        var place = WindowPlace.Fit(new Place(0, 0, width, height), isKnown: false, [new(0, 0, screenWidth, screenHeight)], present: 0);

        Assert.True(place.Y >= panel && place.Y + place.Height <= screenHeight - panel, $"{story}: {place}");
    }

    [Fact]
    public void A_window_that_is_too_large_for_this_screen_keeps_its_size_for_the_next()
    {
        using var folder = new TestFolder();
        folder.Write("window.txt", "0 0 4000 3000 0");

        Windowed.Run(new AppOptions { Name = "test", DataFolder = folder.Path, ContentFolder = folder.Path }, async () => await Wait.Frame());

        // Only the end is compared, so the position may change but the stored size may not shrink
        // to the screen.
        Assert.EndsWith(" 4000 3000 0", File.ReadAllText(folder["window.txt"]), StringComparison.Ordinal);
    }
}
