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
        Show();
    }

    private void Show()
    {
        var gifts = Guilds.GetWaitingGifts().Count;
        Node.Active = gifts > 0;
        Node.Named<Label>("GuildRedNum")!.Text = $"{gifts}";
    }
}
