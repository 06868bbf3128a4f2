/*
 * Calculates the robots of one guild for any given moment and stores nothing. A robot is an index,
 * its place; Fate.Of supplies the numbers behind its level, stars, helps and requests from the
 * guild, the place and further keys, so changing a key changes existing robots. RequestOf and
 * Answer both use Helpers, which goes through the helps for a request one by one until the given
 * time.
 */
namespace Ternalis.Desktop.Servers;

/// <summary>The robots in a guild. Their state is calculated from the time alone, so they also make progress while the game is closed.</summary>
/// <param name="arrival">When the robot with this index joins, in Unix seconds.</param>
internal sealed class Robots(long guild, int most, int lowest, double zeal, Func<int, long> arrival)
{
    private const int Minute = 60;
    private const int Hour = 60 * Minute;
    private const int Day = 24 * Hour;

    // Finished requests are visible for an hour, open ones for eight.
    private const int SeenFinished = Hour;
    private const int SeenOpen = 8 * Hour;

    private static readonly long Beginning = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    public int CountAt(long now)
    {
        // Stops at the first robot that hasn't arrived, so arrival times must not decrease with
        // the index.
        var count = 0;
        while (count < most && arrival(count) <= now)
            count++;
        return count;
    }

    /// <summary>
    /// Has to match the start of what UidOf returns.
    /// </summary>
    public static bool IsRobot(string uid) => uid.StartsWith("ROBOT", StringComparison.Ordinal);

    public string UidOf(int place) => $"ROBOT{guild}-{place}";

    // Unique within a guild.
    public string NameOf(int place) => GuildNames.Members[(int)((guild * 37 + place * 7) % GuildNames.Members.Length)];

    public int LevelOf(int place, long now)
    {
        var (skill, start) = (Fate.Of(guild, place, 1), Fate.Of(guild, place, 8));
        var days = 20 + 200 * start + Math.Max(0, now - Beginning) / (double)Day;
        // Rises quickly at first, then levels off below 90 * skill². With skill and start at 0.5
        // there are 120 days at the beginning: 90 * 0.25 * 120 / 420 gives 6, plus at least 3.
        return Math.Max(lowest, 3) + (int)(90 * skill * skill * days / (days + 300));
    }

    public int StarsOf(int place, StarRace race)
    {
        var rounds = 8 + (int)(40 * Fate.Of(guild, place, 2));
        var total = 14000 * Fate.Of(guild, place, race.Number) * zeal;
        // Rounded down to whole rounds, so stars come in steps. Of 28 rounds, a share of 0.51
        // completes 14, which is half of the total.
        return (int)(total * Math.Floor(race.Share * rounds) / rounds);
    }

    public int HelpsOf(int place, StarRace race) => (int)(30 * Fate.Of(guild, place, 3, race.Number) * race.Share);

    public int OnlineAt(DateTime now, long seconds)
    {
        var chance = now.Hour is >= 8 and < 23 ? 0.35 : 0.1;
        // The draw changes every 15 minutes, not with each call.
        return Enumerable.Range(0, CountAt(seconds)).Count(place => Fate.Of(guild, place, 4, seconds / (15 * Minute)) < chance);
    }

    public GuildChatInfo? RequestOf(int place, long now, Func<long, IEnumerable<(string Uid, long Time)>> players)
    {
        var every = (long)((6 + 24 * Fate.Of(guild, place, 5)) * Hour);
        var first = (long)(every * Fate.Of(guild, place, 6));
        // The latest request up to now. If a robot asks every 36000 seconds, first at 5000, then
        // at 100000 the remainder is 23000 and the request is from 77000.
        var time = now - (now - first) % every;
        if (time < arrival(place))
            return null;
        var helps = Helpers(place, time, now).Concat(players(time)).OrderBy(static help => help.Time).Take(GuildConsts.maxHelpTime).ToList();
        var isFinished = helps.Count == GuildConsts.maxHelpTime;
        // The age of a finished request counts from its last help, that of an open one from the
        // asking.
        return now - (isFinished ? helps[^1].Time : time) < (isFinished ? SeenFinished : SeenOpen) ? Request(time, helps) : null;
    }

    public GuildChatInfo Answer(long time, long now) => Request(time, [.. Helpers(-1, time, now)]);

    private static GuildChatInfo Request(long time, List<(string Uid, long Time)> helps) => new()
    {
        time = time,
        funId = $"{time}",
        count = helps.Count,
        finished = helps.Count >= GuildConsts.maxHelpTime,
        items = [.. helps.Select(static help => help.Uid)],
        guildNumInfo = null!,
    };

    private IEnumerable<(string Uid, long Time)> Helpers(int asker, long asked, long now)
    {
        var taken = new HashSet<int> { asker }; // -1: a player
        var time = asked;
        for (var i = 0; i < GuildConsts.maxHelpTime; i++)
        {
            var wait = Fate.Of(guild, asker, asked, i);
            // Players wait for it: their first life comes within three minutes, all five within an hour.
            time += (long)((asker >= 0 ? 2 + 55 * wait * wait : i == 0 ? 1 + 2 * wait : 3 + 11 * wait) * Minute);
            // In a new guild the helpers have to join first.
            var needed = taken.Count(static place => place >= 0);
            if (needed >= most)
                yield break;
            time = Math.Max(time, arrival(needed) + Minute);
            if (time > now)
                yield break;
            // Counted at the time of the help, not now, so that robots who join later don't change
            // earlier helpers. At least one robot more than those taken is present, so the search
            // below ends.
            var present = CountAt(time);
            var helper = (int)(present * Fate.Of(guild, asker, asked, i, 7));
            while (!taken.Add(helper))
                helper = (helper + 1) % present;
            yield return (UidOf(helper), time);
        }
    }
}
