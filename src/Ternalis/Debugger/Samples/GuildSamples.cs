/*
 * Supplies samples of the guild windows and makes sure there is a guild to show. Join prefers a
 * guild from the server's list and builds an invented one locally if that fails. Guild, Member and
 * Ask create the parts of the invented guild, while GiveLives adds helpers for the windows about
 * lives.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

internal sealed class GuildSamples : SubjectSamples
{
    /// <summary>
    /// A name's position is also the member's uid in the invented guild, and the first name is the
    /// leader.
    /// </summary>
    private static readonly string[] Names = ["Blue Fox", "Tiny Cloud", "Mia", "Captain Jo", "Pepper", "Bumble", "Noah", "Sunny", "Old Bear", "Lotte", "Mr. Button", "Rosie"];

    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new(nameof(FGuildHallUI)) { Prepare = static async () => { await Join(); await TurnTo(nameof(FGuildHallUI)); } },
        new(nameof(FGuildIDetailsUI), static () => GuildNetControl.I.ShowGuildDetail("1001")) { Prepare = Join },
        new(nameof(FGuildPhysicalUI), GiveLives) { Prepare = Join },
        new(nameof(FGuildBattleUI)) { Prepare = Join },
        new(nameof(FAlertUI), static () => Toast.Instance.FShowAlert(new DialogInfo { titleInfo = "Guild.Leave", contentInfo = "Guild.LeaveText", isLoss = true, guild = "7", onSure = static () => { }, onCancel = static () => { } })),
        new(nameof(HpListUI), GiveLives),
        new(nameof(FMainUI)),
        new(nameof(RayUI)),
        new(nameof(RequestHpUI)),
        new(nameof(JoinGuildUI)),
    ];

    private static long Now => TimeUtil.severTime;

    private static async Task Join()
    {
        // Several samples share this step, so it does nothing once there is a guild.
        if (Guilds.HaveGuild())
            return;
        // A real server wouldn't know an invented guild, so join one of its own.
        await Until(static () => Guilds.GetGuildLists().Count > 0, 2);
        // Picks the guild with the most stars among those with a free place and a required level
        // of 1. The level is sought as text in the JSON, where the comma after it keeps 10 from
        // matching.
        if (Guilds.GetGuildLists().Values.Where(static guild => guild.numMember < guild.maxNum && guild.ext.Contains("requiredLevels\":1,")).MaxBy(static guild => guild.allStar) is { } real)
            GuildNetControl.I.JoinGuild(real.id, null);
        // Joining takes effect later, so this waits up to a second for it. The check after it then
        // decides whether the invented guild is needed.
        await Until(Guilds.HaveGuild, 1);
        if (Guilds.HaveGuild())
            return;
        Guilds.UpdateGuildListData(new GuildResponseData
        {
            data = new() { list = [.. new[] { "Toyland", "Moonlight", "Bumblebee", "Cosy Den", "Lucky 7", "Puddles", "Starfish", "Royals" }.Select(static (name, place) => Guild(place, name))] },
        });
        // Place 0 gives the same id, 1001, as the first guild in the list, so the list and the
        // player's own guild agree.
        var own = Guild(0, "Toyland");
        // Levels and stars fall with the position, from level 48 with 9980 stars down to level 4
        // with 6240.
        foreach (var (place, name) in Names.Index())
            own.members.Add($"{place}", Member($"{place}", name, 48 - 4 * place, 9980 - 340 * place));
        var player = Models.Get<RankModel>().DeviceId;
        own.members.Add(player, Member(player, RankControl.I.GetSelfNickName(), 12, 0));
        // Ask looks the member up by uid, so these calls must follow the adding of members and of
        // the player.
        Ask(own, "4", 5);
        Ask(own, "2", 3);
        Ask(own, player, 2);
        Guilds.UpdateGuildInfo(own);
        Guilds.WeekDataStarAdd(9205);
    }

    /// <summary>
    /// Ends when the condition holds or the time in seconds has run out. It doesn't tell which, so
    /// callers test the condition again.
    /// </summary>
    private static Task Until(Func<bool> done, float longest)
    {
        var end = Clock.AlwaysNow + longest;
        return Wait.Until(() => done() || Clock.AlwaysNow > end, time: TimeKind.Always);
    }

    /// <summary>
    /// The product is taken modulo 40 before it is subtracted, so the member count stays between 11
    /// and 50: place 1 gives 43 and place 6 gives 48.
    /// </summary>
    private static GuildInfo Guild(int place, string name) => new()
    {
        id = $"{1001 + place}",
        name = name,
        numMember = 50 - place * 7 % 40,
        numOnline = 12,
        allStar = 184320,
        ext = Json.Instance.ToJson(new GuildExtInfo { leaderName = Names[0], requiredLevels = 10, requiredOpen = place % 2 == 0 }),
    };

    private static GuildNumInfo Member(string uid, string name, int level, int stars) =>
        new() { uid = uid, star = stars, ext = Json.Instance.ToJson(new GuildExtNumInfo { name = name, level = level, weekHelp = level / 2 }) };

    /// <summary>
    /// Adds a request for lives that already has the given number of helpers. More helps mean an
    /// older request: 5 date it 3000 seconds back and name the uids 5 to 9.
    /// </summary>
    private static void Ask(GuildInfo guild, string uid, int helps)
    {
        var time = Now - helps * 600;
        guild.members[uid].helps.Add($"{time}", new GuildChatInfo { time = time, items = [.. Enumerable.Range(5, helps).Select(static place => $"{place}")] });
    }

    private static void GiveLives()
    {
        // Adds the first four names under the keys 0 to 3. TryAdd keeps entries already there, so
        // several samples can call this without a duplicate key failing.
        foreach (var (place, name) in Names.Index().Take(4))
            Guilds.GetGuildReward().TryAdd($"{place}", new GuildRewardInfo { helpNumInfo = new GuildNumInfo { uid = $"{place}", extData = new() { name = name } } });
    }
}
