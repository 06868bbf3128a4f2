/*
 * Opens guild windows for a player who is in a guild. Each opener starts with Join, which returns
 * at once if there is a guild already, so the stops don't depend on their order.
 */
using Ternalis;
using Ternalis.UI.MainMenu;

namespace Workshop.Tours;

internal sealed class GuildStops : Stops
{
    public override IReadOnlyList<Stop> AtHome =>
    [
        new(nameof(FGuildHallUI), Join),
        new(nameof(FGuildIDetailsUI), static () => { Join(); GuildNetControl.I.ShowGuildDetail(Guilds.GetGuildLists().Keys.First()); }),
        new(nameof(FGuildPhysicalUI), static () => { Join(); GiveLives(); }),
        new(nameof(FGuildBattleUI), Join),
    ];

    private static GuildModel Guilds => Models.Get<GuildModel>();

    private static void Join()
    {
        if (Guilds.HaveGuild())
            return;
        SampleGame.Until(static () => Guilds.GetGuildLists().Count > 0);
        // Takes the highest allStar among guilds with a free place and the level 1 text in ext. A
        // guild with 30 of 30 members is passed over.
        GuildNetControl.I.JoinGuild(Guilds.GetGuildLists().Values.Where(static guild => guild.numMember < guild.maxNum && guild.ext.Contains("requiredLevels\":1,")).MaxBy(static guild => guild.allStar)!.id, null);
        SampleGame.Until(Guilds.HaveGuild);
        Guilds.WeekDataStarAdd(6205);
    }

    private static void GiveLives()
    {
        // Looks up the player's own guild, so Join must have run before.
        foreach (var member in Guilds.GetGuildById(Guilds.GetUserInfo()!.guilId)!.members.Values.Take(4))
            Guilds.GetGuildReward().TryAdd(member.uid, new GuildRewardInfo { helpNumInfo = member });
    }
}
