using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Shows the number of waiting rewards on the album tab. It updates whenever a window closes or another player logs in.</summary>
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
