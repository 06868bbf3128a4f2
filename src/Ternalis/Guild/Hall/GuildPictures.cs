using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A crest for each guild and a toy for each member: always the same ones, though nobody keeps them; and the player's place among them.</summary>
internal static class GuildPictures
{
    private const int Crests = 8;
    private const int Avatars = 16;

    public static void ShowCrest(this Picture picture, string guildId) => picture.SetSprite($"crest_{Choose(guildId, Crests)}", "guild");

    public static void ShowAvatar(this Picture picture, string uid) => picture.SetSprite($"avatar_{Choose(uid, Avatars)}", "avatar");

    /// <summary>Scrolls to the player's own row. It lies as far down in the view as in the list, so that he sees who is around him.</summary>
    public static void ShowOwn(this RowList list, List<GuildNumInfo> members) =>
        list.Scrolled = new(0, 1 - members.FindIndex(static member => member.isMine) / Math.Max(1f, members.Count - 1));

    private static int Choose(string id, int count) => 1 + id.Sum(static letter => letter) % count;
}
