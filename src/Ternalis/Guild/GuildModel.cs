using System.Globalization;
using Brevonet;
using Diorama;

namespace Ternalis;

/// <summary>
/// The guilds that are known, the player's place in one, and the lives that its members have sent him. <see cref="GuildNetControl"/> fills it from the
/// server's answers; what it holds stays until a better answer comes.
/// </summary>
[ModelRegister("Ternalis")]
public sealed class GuildModel : SavedModel<GuildData>
{
    private readonly List<GuildChatInfo> _requests = [];
    private readonly List<GuildNumInfo> _byStars = [];
    private readonly List<GuildNumInfo> _byLevel = [];

    /// <summary>The reward of the last star race has been taken.</summary>
    public bool curWeekHaveReward => data.weekEffetData.uesrReward;

    /// <summary>The player's own stars in the present race.</summary>
    public int OwnStars => data.weekEffetData.userGotStarCount;

    /// <summary>When the week was last looked at, in Unix seconds; 0: never.</summary>
    public long WeekCheckedAt => long.TryParse(data.lastGetTimeStamp, CultureInfo.InvariantCulture, out var time) ? time : 0;

    private static string Uid => Models.Get<RankModel>().DeviceId;

    private GuildInfo? Own => GetGuildById(data.userGuildInfo?.guilId);

    public override void OnInit()
    {
        base.OnInit();
        if (CLog.IsShowLog)
            CLog.Log($"GuildModel OnInit +++204 {ReadLocalData()}");
    }

    public bool HaveGuild() => !string.IsNullOrEmpty(data.userGuildInfo?.guilId);

    public GuildInfo? GetGuildById(string? id) => string.IsNullOrEmpty(id) ? null : data.guildHallList.GetValueOrDefault(id);

    public Dictionary<string, GuildInfo> GetGuildLists() => data.guildHallList;

    public UserInfo? GetUserInfo() => data.userGuildInfo;

    public Dictionary<string, GuildRewardInfo> GetGuildReward() => data.guildRewardList;

    /// <summary>Lives that can still be taken.</summary>
    public List<GuildRewardInfo> GetWaitingGifts() => [.. data.guildRewardList.Values.Where(static gift => !gift.hadReceived)];

    /// <summary>Requests for lives in the player's guild, the latest last.</summary>
    public List<GuildChatInfo> GetGuildRecord() => _requests;

    public List<GuildNumInfo> GetGuildRank() => _byStars;

    public List<GuildNumInfo> GetGuildLevels() => _byLevel;

    /// <summary>What the guild has won in the present race, the player's stars included. The server doesn't know of these.</summary>
    public int GetStarsOfWeek() => (Own?.allStar ?? 0) + OwnStars;

    public bool IsRewardDay() => GuildFakeServer.rewardDay.Contains(TimeUtil.CaculateWeekDay(0));

    /// <summary>Null when the place has no reward.</summary>
    public GuildRankConfig? GetRankReward(int place) => ConfigMgr.Instance.dicGuildRank.Values.FirstOrDefault(row => row.places[0] < place && place <= row.places[1]);

    public List<GuildTabInfo> GetMenuTabs() => HaveGuild()
        ? [new("Chat", "GuildChatView"), new("My Team", "GuildJoinView"), new("Search", "GuildSerarchView")]
        : [new("Teams List", "GuildListView"), new("Found List", "GuildCreateView"), new("Search", "GuildSerarchView")];

    /// <summary>Takes over the list of all guilds. It comes without members, so those of the player's own guild stay.</summary>
    public void UpdateGuildListData(GuildResponseData answer)
    {
        var own = Own;
        data.guildHallList.Clear();
        foreach (var guild in answer.data?.list ?? [])
        {
            guild.maxNum = GuildConsts.maxTotalCount;
            if (guild.id == own?.id)
                (guild.members, guild.guildExtInfo, guild.leaderName) = (own.members, own.guildExtInfo, own.leaderName);
            data.guildHallList[guild.id] = guild;
        }
        if (own is not null)
            data.guildHallList.TryAdd(own.id, own);
    }

    /// <summary>Takes over a guild with its members. One of them may be the player.</summary>
    public void UpdateGuildInfo(GuildInfo guild)
    {
        if (string.IsNullOrEmpty(guild.id))
            return;
        guild.maxNum = GuildConsts.maxTotalCount;
        if (guild.members.Count > 0)
            guild.numMember = guild.members.Count;
        Describe(guild);
        data.guildHallList[guild.id] = guild;
        foreach (var member in guild.members.Values)
        {
            member.isMine = member.uid == Uid;
            foreach (var (id, request) in member.helps)
                (request.funId, request.uid, request.isMine, request.guildNumInfo) = (id, member.uid, member.isMine, member.extData);
            member.guildLocalData.helps = member.helps;
            if (member.isMine)
                Join(guild, member);
        }
        SyncHelpRewards(guild);
        ListRequests();
        SaveSoon();
    }

    /// <summary>Each member who has helped the player leaves him a life, once for each request.</summary>
    public void SyncHelpRewards(GuildInfo guild)
    {
        if (data.userGuildInfo is not { guildNumInfo.helps: { } requests } || data.userGuildInfo.guilId != guild.id)
            return;
        foreach (var (id, request) in requests)
            foreach (var uid in request.items)
                if (guild.members.TryGetValue(uid, out var helper))
                    data.guildRewardList.TryAdd(id + uid, new GuildRewardInfo { helpNumInfo = helper });

        // What is taken has to be known for as long as the server tells of the request.
        foreach (var (key, gift) in data.guildRewardList.ToArray())
            if (gift.hadReceived && !requests.Keys.Any(id => key.StartsWith(id, StringComparison.Ordinal)))
                data.guildRewardList.Remove(key);
    }

    /// <returns>False when no life is missing: the gift waits.</returns>
    public bool TakeGift(GuildRewardInfo gift)
    {
        if (gift.hadReceived || !Models.Get<GameModel>().AddHp())
            return false;
        gift.hadReceived = true;
        SaveSoon();
        return true;
    }

    public void UpdateOnlineNum(GuildOnlineResponse answer)
    {
        var number = answer.data?.number ?? 0;
        if (data.userGuildInfo is null)
        {
            if (CLog.IsShowLog)
                CLog.Log($"未加入公会的刷新 {number}");
            return;
        }
        if (CLog.IsShowLog)
            CLog.Log($"UpdateOnlineNum {number}");
        if (Own is not { } guild)
            return;
        guild.numOnline = number;
        GuildMessages.NumbersChanged.Send();
    }

    /// <summary>Lists the members of a guild by their levels, the highest first.</summary>
    /// <param name="level">The player's own.</param>
    /// <param name="guildId">Empty: the player's guild.</param>
    public void SortLevelData(int level, string guildId)
    {
        _byLevel.Clear();
        if ((guildId.Length == 0 ? Own : GetGuildById(guildId)) is not { } guild)
            return;
        foreach (var member in guild.members.Values.Where(IsPlayer))
            member.extData.level = data.userGuildInfo!.guildNumInfo!.extData.level = level;
        guild.level = guild.members.Values.Sum(static member => member.extData.level);
        _byLevel.AddRange(guild.members.Values.OrderByDescending(static member => member.extData.level));
    }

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

    /// <summary>Counts a help for all open requests of a member.</summary>
    /// <returns>False when one of them needed none.</returns>
    public bool TrytoHelp(string helper, string asker)
    {
        var isGood = true;
        foreach (var request in _requests.Where(request => request.uid == asker))
        {
            if (request.finished)
            {
                isGood = false;
                continue;
            }
            WeekDataHelpTimeAdd(asker);
            request.count++;
            request.finished = request.count >= GuildConsts.maxHelpTime;
            if (!request.items.Contains(helper))
                request.items.Add(helper);
        }
        OnSave();
        return isGood;
    }

    public void WeekDataHelpTimeAdd(string uid)
    {
        if (Own is not { } guild || !guild.members.TryGetValue(uid, out var member))
            return;
        guild.allWeekHelp++;
        member.weekHelpTime++;
    }

    /// <summary>Each of these members helps somebody.</summary>
    public void AddRandomHelp(List<GuildNumInfo> helpers)
    {
        if (_requests.Count == 0)
            return;
        foreach (var helper in helpers)
        {
            var request = _requests[Rng.Game.Next(0, Math.Max(1, _requests.Count - 1))];
            if (TrytoHelp(helper.uid, request.uid) && request.uid == Uid)
                data.guildRewardList.TryAdd(request.uid, new GuildRewardInfo { helpNumInfo = helper });
        }
    }

    public void AddChatMessage(List<GuildChatInfo> requests)
    {
        _requests.AddRange(requests);
        Sort();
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

    /// <summary>Begins a new race when its week has come. On the days that pay, the last one still counts.</summary>
    public void ResetWeekData()
    {
        var week = WeekIndex();
        if (IsRewardDay() || data.weekEffetData.dataWeekIndex == week)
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

    public void SetUserInfo(UserInfo info)
    {
        data.userGuildInfo = info;
        if (CLog.IsShowLog)
            CLog.Log($"SetUserInfo {info.guilId}");
        if (info.guildNumInfo is { } member)
            Own?.members.TryAdd(member.uid, member);
        SaveSoon();
    }

    /// <summary>The server has confirmed that the player asked for lives.</summary>
    public void NoteRequest(string funId)
    {
        var player = data.userGuildInfo ??= new UserInfo();
        player.askHpTime = TimeUtil.severTime.ToString(CultureInfo.InvariantCulture);
        if (!_requests.Exists(request => request.funId == funId && request.isMine))
            AddChatMessage([new GuildChatInfo { funId = funId, guildNumInfo = player.guildNumInfo?.extData ?? new(), time = TimeUtil.severTime, isMine = true, uid = Uid }]);
        SaveSoon();
    }

    /// <summary>The player has left his guild.</summary>
    public void QuitUser()
    {
        if (!HaveGuild())
            return;
        data.guildRecordList.Clear();
        _requests.Clear();
        GuildMessages.RequestsChanged.Send();
        if (Own is { } guild)
        {
            if (guild.members.Remove(Uid))
                guild.numMember--;
            if (guild.leaderName == RankControl.I.GetSelfNickName())
                data.guildHallList.Remove(guild.id);
        }
        data.userGuildInfo = null;
        data.lastGetTimeStamp = "";
        data.weekEffetData.userGotStarCount = 0;
        data.guildRewardList.Clear();
        data.unpaidHelps.Clear();
        SaveSoon();
    }

    /// <summary>From now on the guild costs its coins as soon as the server shows it, whatever becomes of the answer.</summary>
    public void NoteFounding(string name) => Save(ref data.unpaidGuild, name);

    /// <returns>Whether it has to be paid for now. That is so once.</returns>
    public bool TakeFounding(GuildInfo guild)
    {
        if (data.unpaidGuild.Length == 0 || data.unpaidGuild != guild.name || !guild.members.ContainsKey(Uid))
            return false;
        NoteFounding("");
        return true;
    }

    /// <summary>From now on the help pays as soon as the server knows of it.</summary>
    public void NoteHelp(string funId, string asker)
    {
        if (!data.unpaidHelps.Contains(funId + asker))
            data.unpaidHelps.Add(funId + asker);
        SaveSoon();
    }

    /// <returns>Whether the help pays now. That is so once.</returns>
    public bool TakeHelp(string funId, string asker)
    {
        if (!data.unpaidHelps.Remove(funId + asker))
            return false;
        SaveSoon();
        return true;
    }

    /// <summary>Helps that the server knows of, though its answers got lost.</summary>
    /// <returns>How many pay now.</returns>
    public int TakeKnownHelps()
    {
        if (data.unpaidHelps.Count == 0)
            return 0;
        // Without its request, a help can't be confirmed any more.
        data.unpaidHelps.RemoveAll(key => !_requests.Exists(request => request.funId + request.uid == key));
        var known = _requests.Count(request => request.items.Contains(Uid) && data.unpaidHelps.Remove(request.funId + request.uid));
        SaveSoon();
        return known;
    }

    /// <summary>Reads what the server keeps as texts.</summary>
    internal static void Describe(GuildInfo guild)
    {
        if (GuildFakeServer.ReadExt<GuildExtInfo>(guild.ext) is { } rules)
            (guild.guildExtInfo, guild.leaderName) = (rules, rules.leaderName);
        foreach (var member in guild.members.Values)
        {
            if (GuildFakeServer.ReadExt<GuildExtNumInfo>(member.ext) is { } known)
                member.extData = known;
            else if (member.ext.Length > 0)
                member.extData.name = GuildFakeServer.DataToJsonStr(member.ext);
        }
        guild.level = guild.members.Values.Sum(static member => member.extData.level);
        guild.allWeekHelp = guild.members.Values.Sum(static member => member.extData.weekHelp);
    }

    protected override void Complete() => ListRequests();

    /// <summary>Guilds live on their own server.</summary>
    protected override void UpdateDataCallBack(string text)
    {
        if (CLog.IsShowLog)
            CLog.Log($"GuildModel UpdateDataCallBack +++++229{text}");
    }

    /// <summary>The same number on all days of a week, also when the year changes meanwhile.</summary>
    private static int WeekIndex()
    {
        var now = TimeUtil.GetNowDateTime();
        var monday = now.Date.AddDays(-(((int)now.DayOfWeek + 6) % 7));
        return TimeUtil.GetWeekOfYear(new DateTimeOffset(monday).ToUnixTimeSeconds());
    }

    private bool IsPlayer(GuildNumInfo member) => member.uid == data.userGuildInfo?.guildNumInfo?.uid;

    private void Join(GuildInfo guild, GuildNumInfo player)
    {
        if (CLog.IsShowLog)
            CLog.Log($"同步玩家信息 item.uid {player.uid} weekHelp  {player.extData.weekHelp}");
        // An answer that got lost may have been about a request for lives.
        var asked = player.helps.Values.Select(static request => request.time).DefaultIfEmpty().Max();
        var known = long.TryParse(data.userGuildInfo?.askHpTime, CultureInfo.InvariantCulture, out var time) ? time : 0;
        data.userGuildInfo = new UserInfo
        {
            guilId = guild.id,
            guildNumInfo = player,
            askHpTime = Math.Max(asked, known) is > 0 and var last ? last.ToString(CultureInfo.InvariantCulture) : "",
        };
    }

    private void ListRequests()
    {
        _requests.Clear();
        _requests.AddRange(Own?.members.Values.SelectMany(static member => member.helps.Values) ?? []);
        Sort();
    }

    private void Sort()
    {
        var sorted = _requests.OrderBy(static request => request.time).ToArray();
        _requests.Clear();
        _requests.AddRange(sorted);
    }
}
