/*
 * Keeps the list of requests in step with the guild's members and turns helps into gifts that the
 * player can take. After each answer about a guild, UpdateGuildInfo calls SyncHelpRewards and then
 * ListRequests. Local actions go through NoteRequest, TrytoHelp and TakeGift, which change the
 * same objects and save them.
 */
using System.Globalization;
using Diorama;

namespace Ternalis;

// Requests for lives in the player's guild, and the lives that members have sent.
public sealed partial class GuildModel
{
    /// <summary>
    /// Not saved, but rebuilt by ListRequests. It then holds the very objects in the members'
    /// helps, so a change made through this list reaches the saved guild too.
    /// </summary>
    private readonly List<GuildChatInfo> _requests = [];

    // In the server's time; 0: at once.
    public long NextAsk =>
        long.TryParse(GetUserInfo()?.askHpTime, CultureInfo.InvariantCulture, out var asked) && !Moments.IsAhead(asked, TimeUtil.severTime) ? asked + GuildConsts.AskEvery : 0;

    public bool MayAskForLives()
    {
        if (!HaveGuild())
            return false;
        // Until the server's time is known, asking is allowed. Afterwards the comparison is
        // strict: with a request at 1000, 15400 is still too early and 15401 is not.
        return data.userGuildInfo!.canAsk = TimeUtil.severTime < 1 || NextAsk < TimeUtil.severTime;
    }

    public Dictionary<string, GuildRewardInfo> GetGuildReward() => data.guildRewardList;

    public List<GuildRewardInfo> GetWaitingGifts() => [.. data.guildRewardList.Values.Where(static gift => !gift.hadReceived)];

    public List<GuildChatInfo> GetGuildRecord() => _requests; // requests for lives, newest last

    /// <summary>
    /// Adds a gift for each helper of the player's own requests who is still a member. Request "r1"
    /// helped by "a" and "b" gives the keys "r1a" and "r1b". TryAdd leaves existing entries alone,
    /// so a taken gift stays taken.
    /// </summary>
    public void SyncHelpRewards(GuildInfo guild)
    {
        if (data.userGuildInfo is not { guildNumInfo.helps: { } requests } || data.userGuildInfo.guilId != guild.id)
            return;
        foreach (var (id, request) in requests)
            foreach (var uid in request.items)
                if (guild.members.TryGetValue(uid, out var helper))
                    data.guildRewardList.TryAdd(id + uid, new GuildRewardInfo { helpNumInfo = helper }); // one life per request and helper

        // Keep taken gifts while the server still lists their request; otherwise they could be taken again.
        foreach (var (key, gift) in data.guildRewardList.ToArray())
            if (gift.hadReceived && !requests.Keys.Any(id => key.StartsWith(id, StringComparison.Ordinal)))
                data.guildRewardList.Remove(key);
    }

    public bool TakeGift(GuildRewardInfo gift)
    {
        // If AddHp refuses, the gift keeps waiting. A taken gift is marked and not removed, since
        // the next sync would add it again.
        if (gift.hadReceived || !Player.AddHp())
            return false;
        gift.hadReceived = true;
        SaveSoon();
        return true;
    }

    /// <summary>
    /// Counts one help on each open request of the asker: counts of 4 and 1 become 5, which
    /// finishes that request, and 2. The result is false only if he has requests and all are
    /// finished; an asker without any gives true.
    /// </summary>
    public bool TrytoHelp(string helper, string asker)
    {
        var requests = _requests.FindAll(request => request.uid == asker);
        // His earlier requests stay in the list after enough members have helped.
        var open = requests.FindAll(static request => !request.finished);
        foreach (var request in open)
        {
            WeekDataHelpTimeAdd(asker);
            request.count++;
            request.finished = request.count >= GuildConsts.maxHelpTime;
            if (!request.items.Contains(helper))
                request.items.Add(helper);
        }
        SaveSoon();
        return open.Count > 0 || requests.Count == 0;
    }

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
        SaveSoon();
    }

    public void AddChatMessage(List<GuildChatInfo> requests)
    {
        _requests.AddRange(requests);
        Sort();
    }

    public void NoteRequest(string funId)
    {
        var player = data.userGuildInfo ??= new UserInfo();
        // Starts the four-hour wait, even if the request is already listed and isn't added again.
        player.askHpTime = TimeUtil.severTime.ToString(CultureInfo.InvariantCulture);
        if (!_requests.Exists(request => request.funId == funId && request.isMine))
            AddChatMessage([new GuildChatInfo { funId = funId, guildNumInfo = player.guildNumInfo?.extData ?? new(), time = TimeUtil.severTime, isMine = true, uid = Uid }]);
        SaveSoon();
    }

    private void ListRequests()
    {
        _requests.Clear();
        _requests.AddRange(Own?.members.Values.SelectMany(static member => member.helps.Values) ?? []);
        Sort();
    }

    private void Sort()
    {
        // OrderBy keeps requests of equal time in their order. The array is needed because the
        // query would otherwise read the list after it has been cleared.
        var sorted = _requests.OrderBy(static request => request.time).ToArray();
        _requests.Clear();
        _requests.AddRange(sorted);
    }
}
