using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

internal sealed class AlbumBadge : Component
{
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
