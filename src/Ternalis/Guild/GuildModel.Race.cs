using System.Globalization;
using Brevonet;

namespace Ternalis;

/// <summary>The weekly star race, and the week's helps.</summary>
public sealed partial class GuildModel
{
    private readonly List<GuildNumInfo> _byStars = [];

    /// <summary>The reward of the last star race has been taken.</summary>
    public bool curWeekHaveReward => data.weekEffetData.uesrReward;

    /// <summary>The player's own stars in the present race.</summary>
    public int OwnStars => data.weekEffetData.userGotStarCount;

    /// <summary>When the week was last looked at, in Unix seconds; 0: never.</summary>
    public long WeekCheckedAt => Seconds(data.lastGetTimeStamp);

    public List<GuildNumInfo> GetGuildRank() => _byStars;

    /// <summary>What the guild has won in the present race, the player's stars included. The server doesn't know of these.</summary>
    public int GetStarsOfWeek() => (Own?.allStar ?? 0) + OwnStars;

    public bool IsRewardDay() => GuildFakeServer.rewardDay.Contains(TimeUtil.CaculateWeekDay(0));

    /// <summary>Null when the place has no reward.</summary>
    public GuildRankConfig? GetRankReward(int place) => ConfigMgr.Instance.dicGuildRank.Values.FirstOrDefault(row => row.places[0] < place && place <= row.places[1]);

    /// <summary>Lists the members of the player's guild by their stars of the week, the most first.</summary>
    /// <param name="stars">The player's own; 0: as the server has them.</param>
    public void SotRankData(int stars)
    {
        _byStars.Clear();
        if (Own is not { } guild)
            return;
        if (stars != 0)
            foreach (var member in guild.members.Values.Where(IsPlayer))
                member.star = data.userGuildInfo!.guildNumInfo!.star = stars;
        _byStars.AddRange(guild.members.Values.OrderByDescending(static member => member.star));
    }

    public void WeekDataHelpTimeAdd(string uid)
    {
        if (Own is not { } guild || !guild.members.TryGetValue(uid, out var member))
            return;
        guild.allWeekHelp++;
        member.weekHelpTime++;
    }

    /// <summary>The player has helped somebody.</summary>
    public void AddWeekHelp()
    {
        if (data.userGuildInfo?.guildNumInfo is { } player)
            player.extData.weekHelp++;
        SaveSoon();
    }

    /// <summary>The player has won stars. The race rests on the days that pay.</summary>
    public void WeekDataStarAdd(int stars)
    {
        if (IsRewardDay() || !HaveGuild())
            return;
        ResetWeekData();
        if (CLog.IsShowLog)
            CLog.Log($"IsRewardDay {stars}");
        data.weekEffetData.userGotStarCount += stars;
        SaveSoon();
    }

    public void WeekDataReceivedReward()
    {
        data.weekEffetData.uesrReward = true;
        SaveSoon();
    }

    /// <summary>Begins a new race when its week has come.</summary>
    public void ResetWeekData()
    {
        var week = WeekIndex();
        if (data.weekEffetData.dataWeekIndex == week)
            return;
        data.weekEffetData = new WeekEffetData { dataWeekIndex = week };
        if (Own is { } guild)
        {
            guild.allWeekHelp = 0;
            foreach (var member in guild.members.Values)
                member.weekHelpTime = 0;
        }
        SaveSoon();
    }

    /// <summary>A day or more has passed since the last look at the week.</summary>
    public void AutoUpdateRank(int days)
    {
        ResetWeekData();
        data.lastGetTimeStamp = TimeUtil.severTime.ToString(CultureInfo.InvariantCulture);
        SaveSoon();
    }

    /// <summary>
    /// The week of the race that counts today: on the days that pay, it is still the last one. The number is the same on all its days, also when the year
    /// changes meanwhile.
    /// </summary>
    private static int WeekIndex()
    {
        var day = TimeUtil.GetNowDateTime().Date.AddDays(-GuildFakeServer.rewardDay.Length);
        var monday = day.AddDays(-(((int)day.DayOfWeek + 6) % 7));
        return TimeUtil.GetWeekOfYear(new DateTimeOffset(monday).ToUnixTimeSeconds());
    }
}
