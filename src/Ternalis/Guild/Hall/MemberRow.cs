/*
 * Fills the parts of a member's row that don't depend on the list, and leaves further columns to
 * the caller.
 */
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal static class MemberRow
{
    private static readonly string[] Places = ["first", "second", "third"];

    public static void Show(UiNode row, string medals, int index, GuildNumInfo member)
    {
        // The index starts at zero: 0 to 2 get a medal, 3 gets the page "other" and is shown as
        // rank 4.
        row.State(medals)!.Page = index < Places.Length ? Places[index] : "other";
        row.State("numType")!.Page = member.isMine ? "self" : "oher";
        row.Named<Picture>("Avatar")!.ShowAvatar(member.uid);
        row.Named<Label>("txt_rank")!.Text = $"{index + 1}";
        row.Named<Label>("txt_name")!.Text = UITool.ToEllipsis(member.isMine ? LoginControl.I.PlayerName : member.extData.name);
    }
}
