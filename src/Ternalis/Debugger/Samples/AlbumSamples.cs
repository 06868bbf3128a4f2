using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class AlbumSamples : WindowSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("CollectAlbumUI", static () => { GiveCards(); CollectAlbumUI.Open(); }),
        new("CardAlbumUI"),
        new("BgAlbumUI"),
    ];

    /// <summary>One group complete and paid, one complete, one begun.</summary>
    private static void GiveCards()
    {
        var cards = Models.Get<CardModel>();
        foreach (var (group, copies) in cards.SystemList.Zip((int[][])[[5, 3, 1, 2, 1, 1], [4, 2, 0, 1, 2, 0], [1, 0, 2, 0, 0, 0]]))
            foreach (var (card, count) in group.cardList.Zip(copies))
                card.num = count;
    }
}
