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
        var gifts = Guilds.GetWaitingGifts().Count + (Guilds.HasRacePrize ? 1 : 0);
        Node.Active = gifts > 0;
        Node.Named<Label>("GuildRedNum")!.Text = $"{gifts}";
    }
}
