using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Pictures of guilds and members. They are derived from the ids, so nothing is stored.</summary>
internal static class GuildPictures
{
    private const int Crests = 8;
    private const int Avatars = 16;

    public static void ShowCrest(this Picture picture, string guildId) => picture.SetSprite($"crest_{Choose(guildId, Crests)}", "guild");

    public static void ShowAvatar(this Picture picture, string uid) => picture.SetSprite($"avatar_{Choose(uid, Avatars)}", "avatar");

    /// <summary>Scrolls to the player's own row, with some of the rows above and below it in view.</summary>
    public static void ShowOwn(this RowList list, List<GuildNumInfo> members) =>
        list.Scrolled = new(0, 1 - members.FindIndex(static member => member.isMine) / Math.Max(1f, members.Count - 1));

    private static int Choose(string id, int count) => 1 + id.Sum(static letter => letter) % count;
}
