/*
 * Prepares games for the guild tests: a fixed Wednesday as the start, and helpers that wait until
 * the server's answer has reached the game, because the tests read Guilds directly afterwards.
 */
namespace Ternalis.Desktop.Tests;

internal static class GuildGame
{
    public static readonly DateTimeOffset Wednesday = new(new DateTime(2026, 6, 3, 12, 0, 0, DateTimeKind.Local)); // a race is running

    /// <summary>A guild that accepts new players, with the best chance to finish its race.</summary>
    public static GuildInfo Welcoming => Guilds.GetGuildLists().Values
        .Where(static guild => guild.ext.Contains("\"requiredOpen\":true") && guild.ext.Contains("\"requiredLevels\":1,"))
        .Where(static guild => guild.numMember is > 30 and < 50)
        .MaxBy(static guild => guild.allStar)!;

    public static LoginGame Open()
    {
        var game = new LoginGame(Wednesday);
        game.AwaitGuilds();
        return game;
    }

    public static void AwaitGuilds(this LoginGame game) => game.Wait(static () => Guilds.GetGuildLists().Count == 30);

    /// <summary>
    /// Returns only when the membership is known to the game, so call it with a connection that
    /// delivers answers.
    /// </summary>
    public static void Join(this LoginGame game, string guild)
    {
        GuildNetControl.I.JoinGuild(guild, null);
        game.Wait(Guilds.HaveGuild);
    }
}
