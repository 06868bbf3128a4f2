/*
 * Lists of guilds enter through UpdateGuildListData and details of a single guild through
 * UpdateGuildInfo, which also recognises the player among the members and renews his membership,
 * gifts and requests. Nearly everything hangs on two saved parts: guildHallList, and userGuildInfo
 * with the id of the player's guild. Own joins them by a lookup on each access, so both must be
 * set before code that uses it. The sorted lists are derived from them and can be rebuilt.
 */
using System.Globalization;
using Brevonet;

namespace Ternalis;

/// <summary>Known guilds, the player's membership, and lives that members have sent. <see cref="GuildNetControl"/> fills it from the server's answers.</summary>
[ModelRegister("Ternalis", autoSyn: false)]
public sealed partial class GuildModel : SavedModel<GuildData>
{
    /// <summary>
    /// Cleared and refilled by SortLevelData. GetGuildLevels hands out this same list, so its
    /// holders see the new order.
    /// </summary>
    private readonly List<GuildNumInfo> _byLevel = [];

    private static string Uid => Models.Get<RankModel>().DeviceId;

    /// <summary>
    /// Null without a guild, but also when the guild's id isn't in guildHallList. HaveGuild can
    /// therefore be true while this is null.
    /// </summary>
    private GuildInfo? Own => GetGuildById(data.userGuildInfo?.guilId);

    public override void OnInit()
    {
        // Has to come before the base class initialises, so that the newest record is already in
        // place.
        KeepNewestRecord();
        base.OnInit();
        // Only totals are logged, since the data contains players' ids.
        if (CLog.IsShowLog)
            CLog.Log($"GuildModel OnInit +++204 guild [{data.userGuildInfo?.guilId}] of {data.guildHallList.Count}, gifts {data.guildRewardList.Count}, week {data.weekEffetData.dataWeekIndex}");
    }

    public bool HaveGuild() => !string.IsNullOrEmpty(data.userGuildInfo?.guilId);

    public GuildInfo? GetGuildById(string? id) => string.IsNullOrEmpty(id) ? null : data.guildHallList.GetValueOrDefault(id);

    public Dictionary<string, GuildInfo> GetGuildLists() => data.guildHallList;

    public UserInfo? GetUserInfo() => data.userGuildInfo;

    public List<GuildNumInfo> GetGuildLevels() => _byLevel;

    public List<GuildTabInfo> GetMenuTabs() => HaveGuild()
        ? [new("Chat", "GuildChatView"), new("My Team", "GuildJoinView"), new("Search", "GuildSerarchView")]
        : [new("Teams List", "GuildListView"), new("Found List", "GuildCreateView"), new("Search", "GuildSerarchView")];

    public void UpdateGuildListData(GuildResponseData answer)
    {
        // The list arrives without members, so those of the player's own guild are kept.
        var own = Own;
        // Own searches this dictionary, so it had to be read before the clearing.
        data.guildHallList.Clear();
        foreach (var guild in answer.data?.list ?? [])
        {
            guild.maxNum = GuildConsts.maxTotalCount;
            if (guild.id == own?.id)
                (guild.members, guild.guildExtInfo, guild.leaderName) = (own.members, own.guildExtInfo, own.leaderName);
            data.guildHallList[guild.id] = guild;
        }
        // Puts the player's guild back if the answer left it out. If it was listed, the fresh
        // entry stays. An answer without data thus leaves just this guild.
        if (own is not null)
            data.guildHallList.TryAdd(own.id, own);
    }

    /// <summary>
    /// Order matters here. The guild is stored and Join sets the membership before SyncHelpRewards
    /// and ListRequests, which read both.
    /// </summary>
    public void UpdateGuildInfo(GuildInfo guild)
    {
        if (string.IsNullOrEmpty(guild.id))
            return;
        guild.maxNum = GuildConsts.maxTotalCount;
        // An answer without members keeps the server's number.
        if (guild.members.Count > 0)
            guild.numMember = guild.members.Count;
        // A fallback for answers without readable rules. Describe runs afterwards and replaces
        // these values if the text can be read.
        if (GetGuildById(guild.id) is { guildExtInfo: not null } known && guild.guildExtInfo is null)
            (guild.guildExtInfo, guild.leaderName) = (known.guildExtInfo, known.leaderName);
        Describe(guild);
        data.guildHallList[guild.id] = guild;
        var player = Uid;
        foreach (var member in guild.members.Values)
        {
            member.isMine = member.uid == player;
            // Copies the dictionary's key and the member's details into each request, since
            // TrytoHelp and NoteRequest search by these fields.
            foreach (var (id, request) in member.helps)
                (request.funId, request.uid, request.isMine, request.guildNumInfo) = (id, member.uid, member.isMine, member.extData);
            member.guildLocalData.helps = member.helps;
            // Finding the player among the members is what makes this his guild.
            if (member.isMine)
                Join(guild, member);
        }
        SyncHelpRewards(guild);
        ListRequests();
        SaveSoon();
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

    public void SortLevelData(int level, string guildId)
    {
        _byLevel.Clear();
        // An empty id stands for the player's own guild.
        if ((guildId.Length == 0 ? Own : GetGuildById(guildId)) is not { } guild)
            return;
        // The player's current level replaces the server's number, both in the member list and in
        // his own record, which can be separate objects. The total below must come after this.
        foreach (var member in guild.members.Values.Where(IsPlayer))
            member.extData.level = data.userGuildInfo!.guildNumInfo!.extData.level = level;
        guild.level = Total(guild, static member => member.extData.level);
        _byLevel.AddRange(guild.members.Values.OrderByDescending(static member => member.extData.level));
    }

    public void SetUserInfo(UserInfo info)
    {
        data.userGuildInfo = info;
        if (CLog.IsShowLog)
            CLog.Log($"SetUserInfo {info.guilId}");
        // Own already uses the new id here. TryAdd keeps a member that the guild has under this
        // uid.
        if (info.guildNumInfo is { } member)
            Own?.members.TryAdd(member.uid, member);
        SaveSoon();
    }

    public bool IsFounder => Own?.leaderName == RankControl.I.GetSelfNickName(); // the guild ends when its founder leaves

    /// <summary>
    /// The membership is cleared near the end, because Own and IsFounder depend on it.
    /// </summary>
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
            if (IsFounder)
                data.guildHallList.Remove(guild.id);
        }
        // Saved before the membership goes. Join reads it again, so changing guilds doesn't
        // shorten the wait for the next request.
        data.lastAskTime = data.userGuildInfo!.askHpTime;
        data.userGuildInfo = null;
        data.lastGetTimeStamp = "";
        // Only the stars are reset. The week and the mark of a taken prize remain, so joining
        // another guild doesn't offer the prize again in the same week.
        data.weekEffetData.userGotStarCount = 0;
        data.guildRewardList.Clear();
        SaveSoon();
    }

    /// <summary>Reads the fields that the server stores as JSON text.</summary>
    internal static void Describe(GuildInfo guild)
    {
        if (NestedJson.Read<GuildExtInfo>(guild.ext) is { } rules)
            (guild.guildExtInfo, guild.leaderName) = (rules, rules.leaderName);
        foreach (var member in guild.members.Values)
        {
            // The text is either JSON with the member's numbers or just a name. In the second case
            // it becomes the name and the numbers stay as they were.
            if (NestedJson.Read<GuildExtNumInfo>(member.ext) is { } known)
                member.extData = known;
            else if (member.ext.Length > 0)
                member.extData.name = NestedJson.Unwrap(member.ext);
        }
        // Both totals need the members' extData, so they follow the loop.
        guild.level = Total(guild, static member => member.extData.level);
        guild.allWeekHelp = Total(guild, static member => member.extData.weekHelp);
    }

    /// <summary>
    /// The list of requests isn't saved and has to be rebuilt from the members.
    /// </summary>
    protected override void Complete() => ListRequests();

    // Does nothing with synced data, because guilds are kept on their own server.
    protected override void UpdateDataCallBack(string text)
    {
        if (CLog.IsShowLog)
            CLog.Log($"GuildModel UpdateDataCallBack +++++229[{text.Length}]");
    }

    // The guild server identifies the player by his computer, but former versions saved one file per account. The newest of them is kept, otherwise
    // gifts that he has taken would appear again.
    private void KeepNewestRecord()
    {
        var files = FileManager.Instance;
        var own = LocalFileCrypt.DataFile(DataKey, perUser: false);
        List<string> others = [.. (files.GetSubFolders(GamePath.Instance.MineGameDataBasePath) ?? []).Select(folder => $"{folder}/{DataKey}.txt").Where(files.IsFileExists)];
        // MaxBy gives null for an empty list, so nothing happens without old files.
        if (others.MaxBy(File.GetLastWriteTimeUtc) is not { } newest)
            return;
        // A missing file counts as written in 1601, so any old record is newer. If reading or
        // writing fails, the method returns before deleting and the old files remain for another
        // try.
        if (File.GetLastWriteTimeUtc(newest) > File.GetLastWriteTimeUtc(own) && (files.ReadFileBytes(newest) is not { } record || !files.WriteBytes(own, record)))
            return;
        others.ForEach(file => files.DelFile(file));
    }

    // Each member's game reports its own numbers, so their sum may not fit.
    private static int Total(GuildInfo guild, Func<GuildNumInfo, long> number) => int.CreateSaturating(guild.members.Values.Sum(number));

    /// <summary>
    /// Missing or unreadable text gives 0, which callers take as "never".
    /// </summary>
    private static long Seconds(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : 0;

    private bool IsPlayer(GuildNumInfo member) => member.uid == data.userGuildInfo?.guildNumInfo?.uid;

    private void Join(GuildInfo guild, GuildNumInfo player)
    {
        if (CLog.IsShowLog)
            CLog.Log($"同步玩家信息 item.uid *** weekHelp  {player.extData.weekHelp}");
        // The server may know a request for lives whose answer was lost.
        var asked = player.helps.Values.Select(static request => request.time).DefaultIfEmpty().Max();
        // The four hours between two requests also apply after changing guilds.
        long[] known = [asked, Seconds(data.userGuildInfo?.askHpTime), Seconds(data.lastAskTime)];
        // The latest time that isn't ahead of the server's clock wins: 1000, 4000 and 0 give 4000,
        // so the next request may follow after 18400. If no time is left, the result is 0 and is
        // stored as empty text.
        var last = known.Where(static time => !Moments.IsAhead(time, TimeUtil.severTime)).DefaultIfEmpty().Max();
        data.userGuildInfo = new UserInfo
        {
            guilId = guild.id,
            guildNumInfo = player,
            askHpTime = last > 0 ? last.ToString(CultureInfo.InvariantCulture) : "",
        };
    }
}
