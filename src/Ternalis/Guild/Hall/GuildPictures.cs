using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal static class GuildPictures
{
    private const int Crests = 8;
    private const int Avatars = 16;

    public static void ShowCrest(this Picture picture, string guildId) => picture.SetSprite($"crest_{Choose(guildId, Crests)}", "guild");

    public static void ShowAvatar(this Picture picture, string uid) => picture.SetSprite($"avatar_{Choose(uid, Avatars)}", "avatar");

    // In proportion to the whole list, so that some of the rows above and below stay in view.
    public static void ShowOwn(this RowList list, List<GuildNumInfo> members) =>
        list.Scrolled = new(0, 1 - members.FindIndex(static member => member.isMine) / Math.Max(1f, members.Count - 1));

    // Derived from the id, so that no picture has to be stored.
    private static int Choose(string id, int count) => 1 + id.Sum(static letter => letter) % count;
}
