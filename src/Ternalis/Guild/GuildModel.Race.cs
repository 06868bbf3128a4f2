using System.Globalization;
using Brevonet;

namespace Ternalis;

public sealed partial class GuildModel
{
    // In days. After a year, a race has the same number again.
    private const int LongBreak = 300;

    private readonly List<GuildNumInfo> _byStars = [];

    public bool curWeekHaveReward => data.weekEffetData.uesrReward;

    public int OwnStars => data.weekEffetData.userGotStarCount;

    public long WeekCheckedAt => Seconds(data.lastGetTimeStamp); // Unix seconds; 0: never

    public List<GuildNumInfo> GetGuildRank() => _byStars;

    // The server doesn't know the player's own stars.
    public int GetStarsOfWeek() => (Own?.allStar ?? 0) + OwnStars;

    public bool IsRewardDay() => GuildFakeServer.rewardDay.Contains(TimeUtil.CaculateWeekDay(0));

    public bool HasRacePrize => // it waits for the player
        IsRewardDay() && data.weekEffetData.dataWeekIndex == WeekIndex() && !curWeekHaveReward && GetStarsOfWeek() >= GuildConsts.totalGoalStar;

    public GuildRankConfig? GetRankReward(int place) => ConfigMgr.Instance.dicGuildRank.Values.FirstOrDefault(row => row.places[0] < place && place <= row.places[1]);

    public void SotRankData(int stars)
    {
        _byStars.Clear();
        if (Own is not { } guild)
            return;
        if (stars != 0) // 0 keeps the server's number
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

    public void AddWeekHelp()
    {
        if (data.userGuildInfo?.guildNumInfo is { } player)
            player.extData.weekHelp++;
        SaveSoon();
    }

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

    public void ResetWeekData()
    {
        var (last, week) = (data.weekEffetData.dataWeekIndex, WeekIndex());
        // Travelling west can repeat the day before a race that has already begun. It keeps its stars then.
        if (last == week || last == WeekIndex(daysLater: 1))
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

    public void AutoUpdateRank(int days) // since the last check
    {
        if (days > LongBreak && WeekCheckedAt > 0)
            data.weekEffetData.dataWeekIndex = 0;
        ResetWeekData();
        data.lastGetTimeStamp = TimeUtil.severTime.ToString(CultureInfo.InvariantCulture);
        SaveSoon();
    }

    // Week number of the race that counts today. On the days that pay, this is still last week's. It is the same for all days of a race, even across
    // New Year.
    private static int WeekIndex(int daysLater = 0)
    {
        var day = TimeUtil.GetNowDateTime().Date.AddDays(daysLater - GuildFakeServer.rewardDay.Length);
        var monday = day.AddDays(-(((int)day.DayOfWeek + 6) % 7));
        return TimeUtil.GetWeekOfYear(new DateTimeOffset(monday).ToUnixTimeSeconds());
    }
}
