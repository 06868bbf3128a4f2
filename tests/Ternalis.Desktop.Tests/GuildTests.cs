/*
 * Tests the guild rules without windows: requests go out through GuildNetControl, and the results
 * are read from Guilds and the player's coins and lives. The connection is set with game.Line, and
 * time passes through Restart or MoveTo, so a test can lose an answer, kill the game and see what
 * the next request repairs. A recurring pattern is that the server's record decides: coins change
 * when an answer arrives, not when the request is sent. Many steps rely on weekdays, counted from
 * GuildGame.Wednesday.
 */
using Brevonet;
using Diorama;
using Ternalis.UI.MainMenu;

namespace Ternalis.Desktop.Tests;

public class GuildTests
{
    private static GuildNetControl Server => GuildNetControl.I;

    private static GameModel Player => Models.Get<GameModel>();

    private static string Uid => Server.GetDeviceId();

    /// <summary>
    /// Finds the guild by the id in the user info. The result is usable only while the player is a
    /// member, since the operator at the end merely hides a null from the compiler.
    /// </summary>
    private static GuildInfo Own => Guilds.GetGuildById(Guilds.GetUserInfo()?.guilId)!;

    // Guilds identify a player by his computer, not by his account.
    [Fact]
    public void Stars_of_the_race_stay_when_the_account_is_played_elsewhere()
    {
        using var game = new LoginGame(GuildGame.Wednesday) { Account = 1 };
        LoginGame.LogIn();
        game.AwaitGuilds();
        game.Join(GuildGame.Welcoming.id);
        Server.WeekDataStarAdd(500);
        App.Advance(1);
        game.MoveTo(1);
        LoginGame.LogIn();
        // The same account is played on another computer, which must not replace the 500 stars of
        // the first.
        LoginGame.Play();
        App.Advance(2);
        game.MoveTo(0);
        LoginGame.LogIn();
        App.Advance(2);
        Assert.Equal(500, Guilds.OwnStars);

        // Former versions stored the file here.
        var (own, former) = (LocalFileCrypt.DataFile(nameof(GuildModel), perUser: false), LocalFileCrypt.DataFile(nameof(GuildModel), perUser: true));
        // Puts the file where it used to be while the game is closed. The next start has to find
        // it there, keep the stars and leave no file behind in the old place.
        game.Restart(between: () => File.Move(own, former));
        Assert.Equal((500, false), (Guilds.OwnStars, File.Exists(former)));
    }

    [Fact]
    public void A_request_made_with_the_clock_ahead_hinders_no_later_one()
    {
        using var game = GuildGame.Open();
        game.Join(GuildGame.Welcoming.id);
        App.Advance(1);
        game.MoveTo(0, TimeSpan.FromDays(30));
        game.Ask(() => Server.GuildHelpRegRequest(null));
        game.MoveTo(0, TimeSpan.FromDays(-30));
        game.Ask(Server.UserGuildRequest);
        // The request was dated 30 days ahead. If that date stayed, the player would have to wait
        // for it to pass before asking again, so it must be emptied.
        Assert.Equal("", Guilds.GetUserInfo()!.askHpTime);

        game.Ask(() => Server.GuildHelpRegRequest(null));
        // The new request carries the present server time, give or take the few moments since the
        // answer.
        Assert.InRange(TimeUtil.severTime - long.Parse(Guilds.GetUserInfo()!.askHpTime), 0, 5);
    }

    [Fact]
    public void A_guild_founded_with_the_clock_ahead_grows_like_any_other()
    {
        using var game = GuildGame.Open();
        game.MoveTo(0, TimeSpan.FromDays(30));
        game.AwaitGuilds();
        // Exactly the price of a guild.
        Player.Coins = 200;
        game.Ask(() => Server.GuildCreatorRequest(Plan("Starlight"), null));
        game.MoveTo(0, TimeSpan.FromDays(-30));
        game.Ask(Server.UserGuildRequest);
        // With the clock back, the founding date lies 30 days ahead, so nobody else has joined
        // yet.
        Assert.Single(Own.members);

        game.Restart(TimeSpan.FromDays(1));
        game.Ask(Server.UserGuildRequest);
        // One day must be enough for growth. If the guild waited for its founding date, it would
        // still have one member.
        Assert.InRange(Own.members.Count, 10, 40);
    }

    [Fact]
    public void An_answer_from_before_he_joined_does_not_take_a_member_out_of_his_guild()
    {
        using var game = GuildGame.Open();
        game.Join(GuildGame.Welcoming.id);
        TellNoGuild(); // sent before he joined
        Assert.True(Guilds.HaveGuild());
        // The same message that was ignored right after joining is believed 31 seconds later, when
        // it can no longer be an answer from before.
        App.Advance(31);
        TellNoGuild();
        Assert.False(Guilds.HaveGuild());

        // Passes the answer straight to the handler, without a request, to control when it
        // arrives. Single also demands that exactly one handler is registered.
        static void TellNoGuild() => HttpNetAcion.FindHandlers((int)GuildNetProtocolType.GET_QUERY)!.Single()("""{"code":6005,"msg":""}""");
    }

    // Joins, asks, helps, finishes the race, leaves and founds a guild, while the connection fails in every way.
    [Fact]
    public void A_week_in_a_guild_adds_up()
    {
        using var game = GuildGame.Open();
        Assert.False(Guilds.HaveGuild());

        // The server accepts him, but its answer is lost.
        game.Line = Line.AnswersLost;
        var guild = GuildGame.Welcoming.id;
        Server.JoinGuild(guild, null);
        App.Advance(2);
        // The server has a member, but the game doesn't know it yet. Only the next request brings
        // the two together.
        Assert.False(Guilds.HaveGuild());
        game.Line = Line.Good;
        Server.UserGuildRequest();
        game.Wait(Guilds.HaveGuild);
        Assert.Equal(guild, Own.id);

        // He asks for lives and closes the game. Friends answer meanwhile.
        game.Ask(() => Server.GuildHelpRegRequest(null));
        // Asking again at once must not create a second request of his own.
        game.Ask(() => Server.GuildHelpRegRequest(null));
        Assert.Single(Guilds.GetGuildRecord(), request => request.isMine);
        game.Restart(TimeSpan.FromHours(20));
        game.Wait(() => Guilds.GetWaitingGifts().Count == 5);

        // A gift can be taken only once.
        Player.HpValue = 1;
        Assert.True(Guilds.TakeGift(Guilds.GetWaitingGifts()[0]));
        App.Advance(1);
        game.Restart();
        game.Ask(Server.UserGuildRequest);
        Assert.Equal(4, Guilds.GetWaitingGifts().Count);
        // The gift raised the lives from 1 to 2, and after the restart it is neither offered nor
        // counted again.
        Assert.Equal(2, Player.HpValue);

        // Each help pays three coins exactly once, also if two follow quickly or an answer is lost.
        var coins = Player.Coins;
        game.Ask(() =>
        {
            HelpSomebody();
            HelpSomebody();
        });
        Assert.Equal(coins + 6, Player.Coins);
        game.Line = Line.AnswersLost;
        HelpSomebody();
        App.Advance(1);
        game.Kill();
        // The third help reached the server, but without its answer no coins were paid before the
        // kill. They follow below, when the server's record is read again: 9 instead of 6.
        Assert.Equal(coins + 6, Player.Coins);
        game.Line = Line.Good;
        game.Ask(Server.UserGuildRequest);
        game.Ask(Server.UserGuildRequest);
        Assert.Equal(coins + 9, Player.Coins);

        // Invalid answers don't delete anything.
        foreach (var line in new[] { Line.Broken, Line.Garbage, Line.Refusing, Line.Silent })
        {
            game.Line = line;
            Server.GuildListRequest();
            Server.UserGuildRequest();
            App.Advance(1);
            // None of the four failures may empty the list of guilds, the members or the four
            // waiting gifts.
            Assert.Equal((30, true, 4), (Guilds.GetGuildLists().Count, Own.members.Count > 30, Guilds.GetWaitingGifts().Count));
        }
        game.TakeErrors();
        game.Line = Line.Good;

        // The race ends on Sunday and pays once on Monday.
        Server.WeekDataStarAdd(500);
        App.Advance(1);
        // Wednesday noon plus 20 hours is Thursday morning; four days later it is Monday, the day
        // of the prize.
        game.Restart(TimeSpan.FromDays(4));
        game.Ask(Server.UserGuildRequest);
        Assert.True(Guilds.IsRewardDay());
        // Stars won on Monday come too late for the race that has ended, so the ranking must still
        // show 500.
        Server.WeekDataStarAdd(70);
        Guilds.SotRankData(Guilds.OwnStars);
        Assert.Equal(500, Guilds.GetGuildRank().Single(member => member.isMine).star);
        Assert.True(Own.allStar >= GuildConsts.totalGoalStar);
        Guilds.WeekDataReceivedReward();
        App.Advance(1);
        game.Restart(TimeSpan.FromDays(1));
        // On Tuesday the prize is still marked as received, so it can't be taken a second time.
        Assert.True(Guilds.curWeekHaveReward);
        App.Advance(1);
        // Leads from Tuesday morning into Wednesday, when a new race starts with no stars and an
        // unpaid prize.
        game.Restart(TimeSpan.FromHours(20));
        game.Ask(Server.UserGuildRequest);
        Assert.Equal(0, Guilds.OwnStars);
        Server.WeekDataStarAdd(20);
        Assert.Equal((false, 20), (Guilds.curWeekHaveReward, Guilds.OwnStars));

        // He leaves and founds a guild. It is paid for when the answer arrives.
        game.Ask(() => Server.QuitGuild(null));
        Assert.False(Guilds.HaveGuild());
        Player.Coins = 450;
        game.Line = Line.AnswersLost;
        Server.GuildCreatorRequest(Plan("Starlight"), null);
        App.Advance(1);
        game.Kill();
        Assert.Equal(450, Player.Coins);
        game.Line = Line.Good;
        game.Ask(Server.UserGuildRequest);
        game.Ask(Server.UserGuildRequest);
        // The price of 200 was taken once, although the foundation was confirmed only after the
        // kill and by another request.
        Assert.Equal((250, "Starlight"), (Player.Coins, Own.name));

        // The guild grows while he is away.
        game.Restart(TimeSpan.FromDays(1));
        game.Ask(Server.UserGuildRequest);
        Assert.InRange(Own.members.Count, 10, 40);
    }

    // Otherwise the player would see no guild, but couldn't join any.
    [Fact]
    public void A_guild_whose_answer_was_lost_appears_when_the_next_one_is_refused()
    {
        using var game = GuildGame.Open();
        Player.Coins = 200;
        var joined = GuildGame.Welcoming.id;
        game.Line = Line.AnswersLost;
        // From here on, the server counts him as a member while the game thinks he has no guild.
        game.Ask(() => Server.JoinGuild(joined, null));
        Assert.False(Guilds.HaveGuild());
        game.Line = Line.Good;
        game.Ask(() => Server.GuildCreatorRequest(Plan("Starlight"), null));
        game.TakeRefusals();
        // The server refuses the foundation because he is a member already. The refusal must cost
        // nothing and lead the game to the guild he joined before.
        Assert.Equal((joined, 200), (Own.id, Player.Coins));
    }

    [Fact]
    public void A_name_that_is_taken_costs_nothing()
    {
        using var game = GuildGame.Open();
        Player.Coins = 200;
        game.Ask(() => Server.GuildCreatorRequest(Plan("toyland"), null));
        // The refused name leaves all 200 coins, which are then just enough for a free one.
        Assert.Equal((200, false), (Player.Coins, Guilds.HaveGuild()));
        game.Ask(() => Server.GuildCreatorRequest(Plan("Starlight"), null));
        Assert.Equal((0, true), (Player.Coins, Guilds.HaveGuild()));
    }

    [Fact]
    public void Joining_a_guild_again_does_not_allow_asking_for_lives_sooner()
    {
        using var game = GuildGame.Open();
        game.Join(GuildGame.Welcoming.id);
        game.Ask(() => Server.GuildHelpRegRequest(null));
        var asked = Guilds.GetUserInfo()!.askHpTime;

        game.Ask(() => Server.QuitGuild(null));
        game.Restart();
        game.AwaitGuilds();
        game.Join(GuildGame.Welcoming.id);

        // Without this check, two empty times would also be equal and the test would prove
        // nothing.
        Assert.NotEmpty(asked);
        Assert.Equal(asked, Guilds.GetUserInfo()!.askHpTime);
    }

    // A player who returns on a payday after missing a race has no stars in it and is not paid.
    [Fact]
    public void Races_of_past_weeks_are_not_paid()
    {
        using var game = GuildGame.Open();
        game.Join(GuildGame.Welcoming.id);
        Server.WeekDataStarAdd(500);
        App.Advance(1);

        // A flight west leads back to Tuesday, when the last race has already been paid.
        game.Restart(TimeSpan.FromDays(-1));
        game.Ask(Server.UserGuildRequest);
        Guilds.ResetWeekData();
        Assert.Equal((false, 500), (Guilds.HasRacePrize, Guilds.OwnStars));
        // Tries to collect on the wrong day. This must not count as the prize of a later week.
        Guilds.WeekDataReceivedReward();
        App.Advance(1);

        // From Tuesday, 20 days lead to a Monday almost three weeks on, so it is a payday, but not
        // for the race with his stars.
        game.Restart(TimeSpan.FromDays(20));
        App.Advance(1);

        Assert.True(Guilds.IsRewardDay());
        Assert.Equal((false, 0), (Guilds.curWeekHaveReward, Guilds.OwnStars));

        // A year later, the race has the same number again.
        Guilds.WeekDataReceivedReward();
        App.Advance(1);
        // 364 days are 52 whole weeks, so it is a Monday again. The mark set a year ago must not
        // pass for this week's.
        game.Restart(TimeSpan.FromDays(364));
        App.Advance(1);
        Assert.False(Guilds.curWeekHaveReward);
    }

    [Fact]
    public void The_log_contains_no_names_or_ids()
    {
        // The game is created directly and not by GuildGame.Open, so that logging is already on
        // when the list of guilds arrives.
        using var game = new LoginGame(GuildGame.Wednesday);
        var lines = new List<string>();
        CLog.SetIsShowLog(true);
        Log.Written += line => lines.Add(line.Text);
        game.AwaitGuilds();
        game.Join(GuildGame.Welcoming.id);
        game.Ask(() => Server.GuildHelpRegRequest(null));
        HelpSomebody();
        App.Advance(1);
        Guilds.OnInit();
        LoginGame.GoHome();
        FGuildHallUI.Open();
        App.Advance(1);

        CLog.SetIsShowLog(false);
        // Proves that the log was recorded at all. With an empty list the next assertion would
        // hold without meaning anything.
        Assert.Contains(lines, static line => line.Contains("加入公会返回 0"));
        string[] people = [Uid, RankControl.I.GetSelfNickName(), "ROBOT"];
        Assert.DoesNotContain(lines, line => people.Any(line.Contains));
    }

    private static GuildInfo Plan(string name) => new() { name = name, guildExtInfo = new GuildExtInfo { requiredOpen = true, requiredLevels = 1, leaderName = RankControl.I.GetSelfNickName() } };

    /// <summary>
    /// Picks a request of somebody else that is open and not yet helped by this player, and throws
    /// if there is none. It doesn't wait for the answer; that is up to the caller.
    /// </summary>
    private static void HelpSomebody()
    {
        var request = Guilds.GetGuildRecord().First(request => !request.isMine && !request.finished && !request.items.Contains(Uid));
        Assert.True(Guilds.TrytoHelp(Uid, request.uid));
        Server.RequestHelpOhter(request.uid, request.funId, null);
    }
}
