using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class AlbumSamples : WindowSamples
{
    /// <summary>Until the page has turned.</summary>
    private const float PageTime = 1;

    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("CollectAlbumUI", static () => { GiveCards(); CollectAlbumUI.Open(); }),
        new("CardAlbumUI"),
        new("BgAlbumUI"),
        new("CollectAlbumUI", static () => { WatchVideo(); ShowBackground(BgGetType.AD); }, PageTime),
        new("CollectAlbumUI", static () => ShowBackground(BgGetType.Pass), PageTime),
        new("CollectAlbumUI", static () => ShowBackground(BgGetType.No), PageTime),
    ];

    private static BgModel Backgrounds => Models.Get<BgModel>();

    private static int Find(BgGetType way) => Backgrounds.BgList.FindIndex(background => background.bgGetType == way);

    /// <summary>Watches one of the three videos, unless another sample has done so before.</summary>
    private static void WatchVideo()
    {
        if (Backgrounds.BgList[Find(BgGetType.AD)] is { ADCount: 0 } background)
            Backgrounds.CountVideo(background, 3);
    }

    /// <summary>The first that is to be had in that way.</summary>
    private static void ShowBackground(BgGetType way) => Routine.Run(async _ =>
    {
        var hub = CollectAlbumUI.Open();
        await hub.Await();
        hub.Get<Toggle>("ToggleBg").On = true;
        if (GameFrameEntry.GetModule<UIModule>().GetUI<BgAlbumUI>() is not { } album)
            return;
        await album.Await();
        album.Get<FlipPanel>("TopPanel").OnButtonClick(Find(way));
    });

    /// <summary>One group complete and paid, one complete, one begun.</summary>
    private static void GiveCards()
    {
        var cards = Models.Get<CardModel>();
        foreach (var (group, copies) in cards.SystemList.Zip((int[][])[[5, 3, 1, 2, 1, 1], [4, 2, 0, 1, 2, 0], [1, 0, 2, 0, 0, 0]]))
            foreach (var (card, count) in group.cardList.Zip(copies))
                card.num = count;
    }
}
