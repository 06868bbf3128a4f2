namespace Ternalis.Desktop.Servers;

/// <summary>A guild of robots that players can join. Some always exist, others were founded by players.</summary>
internal sealed record Guild(string Id, string Name, string Leader, int RequiredLevel, bool IsOpen, Robots Robots)
{
    private const int Minute = 60;

    // Robots leave some places in such a guild for players.
    private const int MostAfterFounding = 40;

    private static readonly Guild[] Old = [.. GuildNames.Guilds.Select(Create)];

    public static IEnumerable<Guild> All(GuildRecord record) => record.Founded.Select(Create).Concat(Old);

    private static Guild Create(string name, int place)
    {
        var number = place + 1;
        // Some guilds are full, a few are small.
        var size = Math.Min(GuildConsts.maxTotalCount, 9 + (int)(46 * Fate.Of(number, 1)));
        var level = Fate.Of(number, 3) < 0.6 ? 1 : 5 * (1 + (int)(8 * Fate.Of(number, 4)));
        // With fewer members, each wins more: all but the smallest guilds reach the goal of the star race in most weeks.
        var zeal = Math.Max(0.6 + 0.9 * Fate.Of(number, 2), 40.0 / Math.Max(size, 18));
        var robots = new Robots(number, size, level, zeal, static _ => 0);
        return new Guild($"{1000 + number}", name, robots.NameOf(0), level, Fate.Of(number, 5) < 0.85, robots);
    }

    // Robots join one by one: the first after some minutes, ten within a day.
    private static Guild Create(FoundedGuild founded)
    {
        var pace = (founded.IsOpen ? 4 : 16) * Minute;
        return new Guild(founded.Id, founded.Name, founded.Leader, founded.RequiredLevel, founded.IsOpen,
            new Robots(founded.Since, MostAfterFounding, founded.RequiredLevel, 1.1, place => founded.Since + (long)(place + 1) * (place + 1) * pace));
    }
}
