/*
 * Answers the game's guild requests from one stored GuildRecord, which the handlers share. Add
 * registers them with the LocalServer; on each request, saved times are corrected first, then the
 * handler finds the player by uid or the guild by id. A failed lookup or a broken rule throws a
 * Refusal, which becomes the code of the reply. Descriptions of a guild merge robots, calculated
 * for the current time, with players from the record. Of the robots' helpers, only players are
 * stored.
 */
using Brevonet;
using Diorama;

namespace Ternalis.Desktop.Servers;

/// <summary>The guild server. It saves before it answers, and accepts repeated requests, since the first answer may have been lost.</summary>
internal sealed class GuildRoutes
{
    private const int NoSuchGuild = 6001;
    /// <summary>
    /// Also the answer when the guild isn't open or the player's level is too low.
    /// </summary>
    private const int NoNewMembers = 6002;
    /// <summary>
    /// Also the answer to an empty name.
    /// </summary>
    private const int NameTaken = 6003;
    private const int NoGuild = 6005;
    private const int HasGuild = 6006;
    private const int TooSoon = 6007;
    /// <summary>
    /// Covers requests that are finished, no longer visible or not made by a robot.
    /// </summary>
    private const int NeedsNoHelp = 6008;

    // The most requests a player can make in a day. Older ones are deleted.
    private const int RequestsKept = 6;

    /// <summary>
    /// Must be longer than a week: a player's weekly helps are counted from the record since the
    /// race started, up to seven days ago. Deleting them sooner would lower that count.
    /// </summary>
    private const int SecondsHelpsKept = 8 * TimeUtil.SecondsPerDay;

    private readonly StoredRecord<GuildRecord> _file = new("Services/guilds.json");

    private GuildRoutes() { }

    private static long Now => Clock.Wall.ToUnixTimeSeconds();

    private static StarRace Race => StarRace.At(Clock.Wall.LocalDateTime);

    private GuildRecord Record => _file.Value;

    public static void Add(LocalServer server)
    {
        var guilds = new GuildRoutes();
        Add(GuildConsts.guildList, _ => new GuildResponseData.Data { list = [.. Guild.All(guilds.Record).Select(guilds.Brief)] });
        Add(GuildConsts.guildQuery, guilds.Query);
        Add(GuildConsts.guildHelpQuery, guilds.QueryHelp);
        Add(GuildConsts.guildOnlineNumber, request => new GuildOnlineResponse.Data { number = guilds.Online(guilds.GuildOf(request.Read<SendUpdateExtData>().uid)) });
        Add(GuildConsts.guildOnlinePing, _ => null);
        Add(GuildConsts.guildCreate, guilds.Found);
        Add(GuildConsts.guildApply, guilds.Join);
        Add(GuildConsts.guildLeave, guilds.Leave);
        // Shares the handler with leaving, which finds out from the record whether the guild goes
        // too.
        Add(GuildConsts.guildDissolve, guilds.Leave);
        Add(GuildConsts.guildMemberExt, guilds.Update);
        Add(GuildConsts.guildHelpReg, guilds.AskForLives);
        Add(GuildConsts.guildHelpUpdate, guilds.Help);

        // Wraps every route, so that handlers work with corrected times. With a request saved
        // ahead of the clock, Now - last would be negative, and AskForLives would refuse until the
        // clock had caught up.
        void Add(string path, Func<ServerRequest, object?> answer) => server.Add(GuildConsts.Folder + path, request =>
        {
            if (guilds.Record.CorrectTimes(Now))
                guilds._file.Save();
            return answer(request);
        });
    }

    private static GuildExtNumInfo ReadExt(string? text) => Json.Instance.ToObject<GuildExtNumInfo>(text ?? "") ?? new();

    /// <summary>
    /// Players are in the record only while they are in a guild: Enter adds them and Leave removes
    /// them. An unknown uid therefore means "no guild".
    /// </summary>
    private GuildPlayer PlayerOf(string? uid) => Record.Players.Find(player => player.Uid == uid) ?? throw new Refusal(NoGuild, "");

    private Guild GuildOf(string? uid) => Get(PlayerOf(uid).GuildId);

    private Guild Get(string? id) => Guild.All(Record).FirstOrDefault(guild => guild.Id == id) ?? throw new Refusal(NoSuchGuild, "Guild.Gone");

    private List<GuildPlayer> PlayersOf(Guild guild) => Record.Players.FindAll(player => player.GuildId == guild.Id);

    /// <summary>
    /// Robots are online by chance, players always count as online.
    /// </summary>
    private int Online(Guild guild) => guild.Robots.OnlineAt(Clock.Wall.LocalDateTime, Now) + PlayersOf(guild).Count;

    private GuildInfo Brief(Guild guild)
    {
        // Read once, so that the number of members and the sum of stars cover the same robots.
        var (count, race) = (guild.Robots.CountAt(Now), Race);
        return new GuildInfo
        {
            id = guild.Id,
            name = guild.Name,
            leaderName = guild.Leader,
            numMember = count + PlayersOf(guild).Count,
            numOnline = Online(guild),
            maxNum = GuildConsts.maxTotalCount,
            allStar = Enumerable.Range(0, count).Sum(place => guild.Robots.StarsOf(place, race)),
            ext = Json.Instance.ToJson(new GuildExtInfo { leaderName = guild.Leader, requiredLevels = guild.RequiredLevel, requiredOpen = guild.IsOpen }),
        };
    }

    /// <summary>
    /// The summary plus an entry for each member, with the uid as key. Uids must be unique, or
    /// adding the second entry fails; Found and Join therefore look for the uid before they call
    /// Enter.
    /// </summary>
    private GuildCreatorResponse.Data Describe(Guild guild)
    {
        var told = Brief(guild);
        foreach (var place in Enumerable.Range(0, guild.Robots.CountAt(Now)))
            told.members.Add(guild.Robots.UidOf(place), Describe(guild.Robots, place));
        foreach (var player in PlayersOf(guild))
            told.members.Add(player.Uid, Describe(guild.Robots, player));
        return new() { guild = told };
    }

    private GuildNumInfo Describe(Robots robots, int place)
    {
        var uid = robots.UidOf(place);
        var helps = robots.HelpsOf(place, Race);
        var member = Member(uid, robots.NameOf(place), robots.LevelOf(place, Now), helps);
        member.star = robots.StarsOf(place, Race);
        if (robots.RequestOf(place, Now, HelpsOfPlayers) is { } request)
            member.helps.Add(request.funId, request);
        return member;

        // A help belongs to one request of one robot, identified by the time of asking. RequestOf
        // calculates the same time until the robot's next request, so saved helps are found again
        // and don't count for later ones.
        IEnumerable<(string Uid, long Time)> HelpsOfPlayers(long time) =>
            Record.Helps.Where(help => help.Asker == uid && help.Request == time).Select(static help => (help.Helper, help.Time));
    }

    private GuildNumInfo Describe(Robots robots, GuildPlayer player)
    {
        var since = new DateTimeOffset(Race.Start).ToUnixTimeSeconds(); // as for robots
        // Helps from before the race are still in the record, but no longer count.
        var member = Member(player.Uid, player.Name, player.Level, Record.Helps.Count(help => help.Helper == player.Uid && help.Time >= since));
        // The key is the time as text, the same as the request's funId.
        foreach (var time in player.Requests)
            member.helps.Add($"{time}", robots.Answer(time, Now));
        return member;
    }

    private static GuildNumInfo Member(string uid, string name, int level, int helps) => new()
    {
        uid = uid,
        contribute = helps,
        weekHelpTime = helps,
        ext = Json.Instance.ToJson(new GuildExtNumInfo { name = name, level = level, weekHelp = helps }),
        extData = null!,
        guildLocalData = null!,
    };

    private object Query(ServerRequest request)
    {
        var asked = request.Read<SendUserGuildData>();
        return Describe(asked.mode == SendUserGuildData.ByMember ? GuildOf(asked.arg) : Get(asked.arg));
    }

    /// <summary>
    /// Reports on the latest request only. A player who hasn't asked yet gets an answer without
    /// funId and count.
    /// </summary>
    private object QueryHelp(ServerRequest request)
    {
        var player = PlayerOf(request.Read<SendHelpRegData>().uid);
        if (player.Requests is not [.., var last])
            return new GuildHelpInfo { memberUid = player.Uid };
        return new GuildHelpInfo { memberUid = player.Uid, funId = $"{last}", count = Get(player.GuildId).Robots.Answer(last, Now).count };
    }

    private object Found(ServerRequest request)
    {
        var asked = request.Read<SendCreatGuildData>();
        var (name, self) = (asked.name?.Trim() ?? "", ReadExt(asked.creatorExt));
        // A repeated request describes the guild again instead of founding a second one. This has
        // to come before the check for taken names, which would find the player's own guild. The
        // name must match exactly after trimming, while that check also ignores case: "otters" is
        // refused if "Otters" exists.
        if (Record.Players.Find(player => player.Uid == asked.uid) is { } member)
            return Get(member.GuildId) is var own && own.Name == name ? Describe(own) : throw new Refusal(HasGuild, "Guild.Already");
        if (name.Length == 0)
            throw new Refusal(NameTaken, "工会名不能为空");
        if (Guild.All(Record).Any(guild => guild.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new Refusal(NameTaken, "Guild.Taken");

        var rules = Json.Instance.ToObject<GuildExtInfo>(asked.ext ?? "") ?? new();
        var founded = new FoundedGuild { Id = $"{Guid.NewGuid():N}", Name = name, Leader = self.name, RequiredLevel = rules.requiredLevels, IsOpen = rules.requiredOpen, Since = Now };
        // Added before Enter, whose save then writes the guild and its first player together.
        Record.Founded.Add(founded);
        Enter(asked.uid, founded.Id, self);
        return Describe(Get(founded.Id));
    }

    private object Join(ServerRequest request)
    {
        var asked = request.Read<SendApplyGuildData>();
        var (guild, self) = (Get(asked.guildId), asked.applyExt ?? new());
        // Checked before the conditions for joining, so that a member who repeats the request
        // isn't refused because the guild has become full since.
        if (Record.Players.Find(player => player.Uid == asked.uid) is { } member)
            return member.GuildId == guild.Id ? Describe(guild) : throw new Refusal(HasGuild, "Guild.Already");
        if (!guild.IsOpen || self.level < guild.RequiredLevel || Brief(guild).numMember >= GuildConsts.maxTotalCount)
            throw new Refusal(NoNewMembers, "Guild.Full");
        Enter(asked.uid, guild.Id, self);
        return Describe(guild);
    }

    /// <summary>
    /// The uid must not be in the record yet. Saving also writes what the caller has changed
    /// before.
    /// </summary>
    private void Enter(string? uid, string guild, GuildExtNumInfo self)
    {
        Record.Players.Add(new GuildPlayer { Uid = uid ?? "", GuildId = guild, Name = self.name, Level = self.level });
        _file.Save();
    }

    // If the founder leaves, the guild is dissolved.
    private object? Leave(ServerRequest request)
    {
        var uid = request.Read<SendGuildDissloveData>().uid;
        // Already gone, for example by an earlier request whose answer was lost.
        if (Record.Players.Find(player => player.Uid == uid) is not { } player)
            return null;
        Record.Players.Remove(player);
        if (Record.Founded.Find(guild => guild.Id == player.GuildId && guild.Leader == player.Name) is { } own)
        {
            // Its other players are removed too. Otherwise their GuildId would lead nowhere, and
            // Get would refuse their requests.
            Record.Founded.Remove(own);
            Record.Players.RemoveAll(other => other.GuildId == own.Id);
        }
        _file.Save();
        return null;
    }

    private object? Update(ServerRequest request)
    {
        var told = request.Read<SendUpdateExtData>();
        var player = PlayerOf(told.uid);
        // Nothing new, so nothing is written to disk.
        if (told.ext is not { } self || (player.Name, player.Level) == (self.name, self.level))
            return null;
        (player.Name, player.Level) = (self.name, self.level);
        _file.Save();
        return null;
    }

    private object AskForLives(ServerRequest request)
    {
        var player = PlayerOf(request.Read<SendHelpRegData>().uid);
        if (player.Requests is [.., var last] && Now - last < GuildConsts.AskEvery)
            throw new Refusal(TooSoon, "Guild.TooSoon");
        // The five latest and the new one, which makes six. The new one goes last, since the check
        // above and QueryHelp take the last entry as the latest.
        player.Requests = [.. player.Requests.TakeLast(RequestsKept - 1), Now];
        _file.Save();
        return Describe(Get(player.GuildId));
    }

    private object Help(ServerRequest request)
    {
        var asked = request.Read<SendHelpRegData>();
        // Looks the request up in the same description that the game gets, so only visible
        // requests can be helped.
        var member = Describe(GuildOf(asked.uid)).guild.members.GetValueOrDefault(asked.memberUid ?? "");
        if (member?.helps.GetValueOrDefault(asked.funId ?? "") is not { } open || !Robots.IsRobot(member.uid))
            throw new Refusal(NeedsNoHelp, "Guild.Helped");
        // Whoever has helped already gets the current count again, even if the request is finished
        // by now, and no second help is saved.
        if (!open.items.Contains(asked.uid!))
        {
            if (open.finished)
                throw new Refusal(NeedsNoHelp, "Guild.Helped");
            Record.Helps.RemoveAll(static help => help.Time < Now - SecondsHelpsKept);
            Record.Helps.Add(new GivenHelp { Helper = asked.uid!, Asker = member.uid, Request = open.time, Time = Now });
            // The request was calculated before this help was saved, so its count is raised by
            // hand for the answer.
            open.count++;
            _file.Save();
        }
        return new GuildHelpInfo { memberUid = member.uid, funId = open.funId, count = open.count };
    }
}
