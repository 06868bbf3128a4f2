using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal sealed class GuildBadge : Component
{
    protected override void OnAdded()
    {
        this.Listen(GuildMessages.RequestsChanged, Show);
        this.Listen(GuildMessages.MembershipChanged, Show);
        this.Listen(GuildMessages.NumbersChanged, Show);
        Show();
    }

    private void Show()
    {
        var gifts = Guilds.GetWaitingGifts().Count;
        Node.Active = gifts > 0;
        Node.Named<Label>("GuildRedNum")!.Text = $"{gifts}";
        // The number only counts gifts. The prize of the star race expires after two days, so it has its own mark.
        Node.Parent!.Named<UiNode>("RacePrize")!.Active = Guilds.HasRacePrize;
    }
}
