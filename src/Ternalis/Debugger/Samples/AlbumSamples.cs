/*
 * Supplies samples of the album window, opened on its cards or on a chosen background. Each
 * Prepare step first changes the player's data where needed, then opens the page through OpenPage
 * and waits until it is ready. Background samples go on to switch the tab and press the entry for
 * one background.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class AlbumSamples : SubjectSamples
{
    private const float PageTime = 1; // seconds until the page has turned

    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("CollectAlbumUI") { Prepare = OpenCards },
        new("CardAlbumUI") { Prepare = OpenCards },
        new("BgAlbumUI") { Prepare = static () => OpenBackground(0) },
        new("CollectAlbumUI") { Prepare = static () => { WatchVideo(); return OpenBackground(Find(BgGetType.AD)); } },
        new("CollectAlbumUI") { Prepare = static () => OpenBackground(Find(BgGetType.Pass)) },
        new("CollectAlbumUI") { Prepare = static () => OpenBackground(Find(BgGetType.No)) },
    ];

    private static BgModel Backgrounds => Models.Get<BgModel>();

    /// <summary>
    /// Gives the position of the first background obtained this way, or -1 if there is none. The
    /// same position serves as list index and as button number.
    /// </summary>
    private static int Find(BgGetType way) => Backgrounds.BgList.FindIndex(background => background.bgGetType == way);

    // Watches one of the three videos, unless another sample has already done so.
    private static void WatchVideo()
    {
        // The test for 0 keeps the count from rising again when the sample is shown another time.
        if (Backgrounds.BgList[Find(BgGetType.AD)] is { ADCount: 0 } background)
            Backgrounds.CountVideo(background, 3);
    }

    /// <summary>
    /// Turns the home screen to the album before opening it, and returns the page only once it is
    /// ready for its controls to be looked up.
    /// </summary>
    private static async Task<CollectAlbumUI> OpenPage()
    {
        await TurnTo(nameof(CollectAlbumUI));
        var page = CollectAlbumUI.Open();
        await page.Await();
        return page;
    }

    private static Task OpenCards()
    {
        // The counts are set before the page opens, so that it is built from them.
        GiveCards();
        return OpenPage();
    }

    private static async Task OpenBackground(int place)
    {
        (await OpenPage()).Get<Toggle>("ToggleBg").On = true;
        // Without an open background album there is nothing to press, so the sample stays on the
        // page as it is.
        if (Windows.GetUI<BgAlbumUI>() is not { } album)
            return;
        await album.Await();
        album.Get<FlipPanel>("TopPanel").OnButtonClick(place);
        // Lets the page finish turning before the preparation counts as done.
        await Wait.Seconds(PageTime, TimeKind.Always);
    }

    // Fills one group and takes its reward, fills another one, and starts a third.
    private static void GiveCards()
    {
        // Zip pairs groups and cards with the counts by position and stops at the shorter side, so
        // groups after the third keep their counts.
        foreach (var (group, copies) in Cards.SystemList.Zip((int[][])[[5, 3, 1, 2, 1, 1], [4, 2, 0, 1, 2, 0], [1, 0, 2, 0, 0, 0]]))
            foreach (var (card, count) in group.cardList.Zip(copies))
                card.num = count;
    }
}
