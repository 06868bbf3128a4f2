using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>On the tab of the albums: how many rewards wait there. Cards come and rewards go in windows, so it looks whenever one has closed, and when another player has come.</summary>
internal sealed class AlbumBadge : Component
{
    private static CardModel Cards => Models.Get<CardModel>();

    protected override void OnAdded()
    {
        this.Listen(FrameMessages.WindowClosed, Show);
        this.Listen(PlayerMessages.Replaced, Show);
        Show();
    }

    private void Show()
    {
        Node.Active = Cards.IsDataHasReward();
        Node.Named<Label>("AlbumRedNum")!.Text = $"{Cards.CountRewards()}";
    }
}
