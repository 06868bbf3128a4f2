/*
 * Tests single login stories: first logins, failures at each step, changes of accounts, and guests
 * who take their progress along. Each test gets a new LoginGame, plays to make progress that can
 * be recognised, sets Line and Account, and then drives LoginControl or a login class of its own.
 * Progress is compared before and after, often once more after Kill, which shows that it was also
 * saved. Dispose fails a test that logged errors other than those of refused requests.
 */
using Brevonet;
using CommonGameModule.Login;
using Diorama;
using Diorama.Tools;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class LoginTests : IDisposable
{
    private readonly LoginGame _game = new();

    private static (int Level, int Coins, int Magnets) Progress => LoginGame.Progress;

    public void Dispose()
    {
        using (_game)
            _game.TakeRefusals();
    }

    [Fact]
    public void The_progress_follows_the_player_into_his_account_and_comes_back_from_it()
    {
        LoginGame.Play(3);
        Activities.UpdateActivityDataOfLevelUp(stars: 2);
        var played = Progress;
        Assert.True(LoginGame.LogIn());
        Assert.Equal((1, played), (GlobalData.IsSynLocalData, Progress));
        // A copy, as the list grows during the next 30 seconds and is cleared later. Only uploads
        // made by the login itself are compared.
        string[] uploaded = [.. _game.Uploaded];
        App.Advance(30);

        var models = DataManagerPool.Instance.Models.Values.Where(model => model.isAutoSyn && File.Exists(LocalFileCrypt.DataFile(model.DataKey, perUser: true)));
        // Sorted, since the order of uploads doesn't matter. A model that is missing or sent twice
        // still fails.
        Assert.Equal(models.Select(model => model.DataKey).Order(), uploaded.Order());
        _game.Uploaded.Clear();
        _game.Kill();
        Assert.Equal(played, Progress);
        // Nobody asks for this login: the game starts it by itself after the restart.
        Assert.True(App.AdvanceUntil(() => LoginGame.Login.IsSucssLogin, 10));
        Assert.Equal(played, Progress);
        // Only changed data is uploaded. Here that is the playing time.
        Assert.All(_game.Uploaded, key => Assert.Equal(nameof(GameModel), key));
        Assert.DoesNotContain(_game.Asked, path => path.EndsWith("/private/get"));

        // Without local files the old progress can only come back from the server.
        _game.Kill(() => Directory.Delete(_game["LocalFile"], recursive: true));
        // A new player starts in the first level, which is not replaced while he plays it.
        LoginControl.I.CheckServerConnection(null);
        App.Advance(40);
        Assert.NotEqual(played, Progress);
        // LogIn goes home first, so the level is no longer being played and the server's progress
        // may replace it.
        Assert.True(LoginGame.LogIn());
        Assert.Equal(played, Progress);
        _game.Kill();
        Assert.Equal((played, 2), (Progress, Activities.StarCount));
    }

    [Theory]
    [InlineData(Line.Silent)]
    [InlineData(Line.AnswersLost)]
    [InlineData(Line.Broken)]
    [InlineData(Line.Garbage)]
    [InlineData(Line.Refusing)]
    [InlineData(Line.NoNetwork)]
    public void A_login_that_fails_changes_nothing(object line)
    {
        LoginGame.Play();
        _game.Line = (Line)line;
        LoginControl.I.CheckServerConnection(null);
        // The second win falls into the running login, so progress made before and during the
        // attempt must both survive.
        App.Advance(1);
        LoginGame.Play();
        var played = Progress;

        Assert.False(LoginGame.Finish());
        // The user id stays empty: the failed attempt must not leave him half logged in.
        Assert.Equal((false, true, "", played), (LoginGame.Login.IsLogining, MineGameMain.EnterGame, GlobalData.LoginUserID, Progress));
        App.Advance(0.2);
        Assert.Contains(BrevonetLang.Get(BrevonetLangKey.Login_LoginTimeOut).Trim(), Pilot.Dump());

        App.Advance(10);
        _game.Line = Line.Good;
        Assert.True(LoginGame.LogIn());
        Assert.Equal(played, Progress);
        _game.Kill();
        Assert.Equal(played, Progress);
    }

    [Theory]
    [InlineData(Line.Silent)]
    [InlineData(Line.AnswersLost)]
    [InlineData(Line.Refusing)]
    public void Progress_survives_a_connection_that_fails_at_any_step(object line)
    {
        LoginGame.Play();
        var played = Progress;
        // Lets one more answer through each time.
        for (var answers = 1; answers <= 4; answers++)
        {
            _game.Line = Line.Good;
            _game.Asked.Clear();
            LoginGame.GoHome();
            LoginControl.I.CheckServerConnection(null);
            var wanted = answers;
            // Waits for the given number of requests, then up to 0.1 seconds for the last answer.
            // With answers = 2 the line fails after the second request, or earlier than 0.1
            // seconds if a third one goes out. A login that succeeds ends both waits.
            App.AdvanceUntil(() => _game.Asked.Count >= wanted || LoginGame.Login.IsSucssLogin, 5);
            App.AdvanceUntil(() => _game.Asked.Count > wanted || LoginGame.Login.IsSucssLogin, 0.1);
            _game.Line = (Line)line;
            LoginGame.Finish();
            Assert.Equal(played, Progress);
            _game.Kill();
            Assert.Equal(played, Progress);
        }
        _game.Line = Line.Good;
        if (!LoginGame.Login.IsSucssLogin)
            LoginGame.LogIn();
        Assert.Equal(played, Progress);
    }

    // Progress made in between must be kept, too.
    [Fact]
    public void The_program_may_end_in_any_state_of_a_login()
    {
        foreach (var state in new[] { typeof(CheckServerConnection), typeof(LoginSDK), typeof(LoginServer), typeof(LoginSynData) })
        {
            // The login screen exists only for accounts above 0, and LoginSDK is the one state
            // here that needs it.
            _game.Account = state == typeof(LoginSDK) ? 1 : 0;
            // Answers that take three seconds keep the login in a state long enough for EndIn to
            // find it there.
            _game.Line = Line.Slow;
            LoginControl.I.CheckServerConnection(null);
            EndIn(state);
        }

        _game.Account = 0;
        _game.Line = Line.Good;
        LoginGame.LogIn();
        _game.Account = 7;
        LoginControl.I.CutoverLogin();
        EndIn(typeof(LoginServer));
        // The killed game logs in again by itself. The next change of accounts must start from a
        // finished login.
        _game.Wait(() => LoginGame.Login.IsSucssLogin);
        _game.Account = 8;
        LoginControl.I.CutoverLogin();
        App.Advance(5);
        // Agreeing to take the progress along leads to the state awaited below.
        LoginGame.Login.AnswerBinding(true);
        EndIn(typeof(CutoverLoginSynData));
    }

    // While the game is paused, the login doesn't time out, but requests do.
    [Fact]
    public void Only_requests_run_out_of_time_while_the_game_stands_still()
    {
        var errors = new List<object>();
        MsgDispatcher.AddEventListener(GlobalEventType.HttpWebRequestError, args => errors.Add(args[0]));
        _game.Line = Line.Silent;
        LoginControl.I.CheckServerConnection(null);
        App.Advance(5);
        GlobalData.PauseGame(true);
        // The request is now 29 seconds old and has not failed. After ten more, at 39 seconds, it
        // must have.
        App.Advance(24);
        Assert.Empty(errors);
        App.Advance(10);
        Assert.Equal(("Timeout", true), (errors[0], LoginGame.Login.IsBusy));
        GlobalData.PauseGame(false);
        // Only unpaused time counts for the login: 5 + 4 = 9 seconds are not enough to end it, but
        // 11 are.
        App.Advance(4);
        Assert.True(LoginGame.Login.IsBusy);
        App.Advance(2);
        Assert.False(LoginGame.Login.IsBusy);
    }

    [Fact]
    public void Each_account_keeps_its_own_progress()
    {
        _game.Account = 1;
        // Played as a guest. The login below carries this progress into account 1.
        LoginGame.Play(5);
        var first = Progress;
        LoginGame.LogIn();
        Assert.True(_game.SwitchTo(2));
        var fresh = Progress;
        Assert.NotEqual(first.Level, fresh.Level);
        LoginGame.Play(2);
        var second = Progress;

        _game.Line = Line.Silent;
        _game.SwitchTo(1);
        // A change that gets no answer must leave both the account and its progress as they were.
        Assert.Equal((second, "2"), (Progress, LoginGame.Login.SdkUser!.userId));

        _game.Line = Line.Good;
        _game.SwitchTo(1);
        Assert.Equal(first, Progress);
        _game.Kill();
        Assert.Equal(first, Progress);
        // Lets the login that follows the restart end before accounts are changed again.
        LoginGame.Finish();
        App.Advance(5);
        _game.SwitchTo(2);
        Assert.Equal(second, Progress);
    }

    // The first login gives up late, since the game is paused.
    [Fact]
    public void Repeated_uploads_during_the_first_login_keep_the_progress()
    {
        LoginControl.I.CheckServerConnection(null);
        _game.Wait(() => _game.Asked.Exists(path => path.EndsWith("/private/version")));
        // The line stays good for a moment after the version request. From then on the server
        // still handles what it gets, but the game hears nothing.
        App.Advance(0.04);
        _game.Line = Line.AnswersLost;
        App.Advance(1);
        GlobalData.PauseGame(true);
        // The pause stops the time limit of the login but not that of requests, which fail after
        // 30 to 39 seconds. So 80 seconds leave room for more than one attempt.
        App.Advance(80, 0.05);
        GlobalData.PauseGame(false);
        Assert.False(LoginGame.Finish());
        LoginGame.Play();
        var played = Progress;
        _game.Line = Line.Good;
        Assert.True(LoginGame.LogIn());
        Assert.Equal(played, Progress);
    }

    [Fact]
    public void Logins_without_the_servers_copy_leave_each_account_its_progress()
    {
        LoginGame.Play(5);
        var offline = Progress;
        LogIn(1);
        Assert.Equal(offline, Progress);
        LogIn(2);
        // Account 2 is new and must start from the beginning, not with a copy of the progress of
        // account 1.
        Assert.Equal(1, Progress.Level);
        LoginGame.Play(2);
        var second = Progress;
        LogIn(1);
        Assert.Equal(offline, Progress);
        _game.Kill();
        Assert.Equal(offline, Progress);
        LogIn(2);
        Assert.Equal(second, Progress);

        void LogIn(int account)
        {
            // PlainLogin runs in place of the game's own login, so that one is switched off first.
            LoginControl.I.isEnabled = false;
            LoginGame.GoHome();
            _game.Account = account;
            Util.DeleteLoginInfo();
            using var login = new PlainLogin();
            login.Init("", "");
            login.CheckServerConnection();
            _game.Wait(() => login.IsSucssLogin);
        }
    }

    [Fact]
    public void A_tourist_may_take_his_progress_into_an_account_that_was_played_before()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        LoginGame.Play(2);
        App.Advance(1);
        // The two wins of account 1 now exist only on the server, and the guest below starts from
        // nothing.
        _game.Kill(() => Directory.Delete(_game["LocalFile"], recursive: true));
        LoginControl.I.isEnabled = false;
        _game.Account = 0;
        LoginGame.GoHome();
        using var login = new BindingLogin();
        login.Init("", "");
        login.CheckServerConnection();
        _game.Wait(() => login.IsSucssLogin);
        LoginGame.Play(6);
        var played = Progress;

        _game.Account = 1;
        // BindingLogin agrees by itself when it is asked about the progress, so no answer is given
        // here.
        login.CutoverLogin();
        _game.Wait(() => !login.IsBusy && !login.IsLogining);
        Assert.Equal(("1", played), (login.SdkUser!.userId, Progress));
        App.Advance(1);
        // Deleting the files again proves that the guest's progress has replaced the account's
        // copy on the server.
        _game.Kill(() => Directory.Delete(_game["LocalFile"], recursive: true));
        LoginGame.LogIn();
        Assert.Equal(played, Progress);
    }

    [Fact]
    public void The_login_is_repeated_when_the_network_returns()
    {
        LoginGame.LogIn();
        _game.Line = Line.NoNetwork;
        _game.Kill();
        App.Advance(10);
        _game.Line = Line.Good;
        // No login is requested here. The game has to notice the network and try again within this
        // time.
        App.Advance(70);
        Assert.True(LoginGame.Login.IsSucssLogin);
    }

    [Fact]
    public void After_a_refused_change_of_accounts_progress_still_goes_to_the_server()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        _game.Line = Line.Refusing;
        // True although the change was refused, as Finish only tells whether somebody is logged
        // in. Here that is still account 1.
        Assert.True(_game.SwitchTo(2));
        _game.Line = Line.Good;
        _game.Uploaded.Clear();

        LoginGame.Play();
        App.Advance(1);

        Assert.Contains(nameof(GameModel), _game.Uploaded);
    }

    /// <param name="answers">False: the login screen never tells that he has closed it.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Cancelling_the_login_screen_keeps_the_progress_and_allows_another_try(bool answers)
    {
        LoginGame.Play(3);
        var played = Progress;
        _game.Account = 1;
        // Replaces the answer that Boot has set. If nothing is sent, the login has to give up by
        // itself within the 120 seconds that Finish allows.
        AndroidClass.Answer("loginComStatic", (int _) =>
        {
            if (answers)
                SDKMessage.Send("loginCallback", """{"code":0}""");
        });
        Assert.False(LoginGame.LogIn());
        Assert.Equal((played, false), (Progress, LoginControl.I.IsBindAccount()));

        // The restart runs Boot again, which brings back the normal login screen, so the next try
        // succeeds.
        _game.Kill();
        Assert.True(LoginGame.LogIn());
        Assert.Equal((played, true), (Progress, LoginControl.I.IsBindAccount()));
    }

    // The settings only checked whether the server answers, so the player isn't logged in yet.
    [Fact]
    public void After_a_change_of_accounts_that_fails_the_next_login_works()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        _game.Line = Line.NoNetwork;
        _game.Kill();
        App.Advance(20);
        _game.Line = Line.Good;
        // With a callback the call only checks the connection. With null, as in the other tests,
        // it logs in.
        LoginControl.I.CheckServerConnection(() => { });
        App.Advance(1);
        _game.Line = Line.Silent;
        Assert.False(_game.SwitchTo(2));
        _game.Line = Line.Good;
        Assert.True(LoginGame.LogIn());
    }

    [Fact]
    public void A_change_of_accounts_ends_when_the_game_is_left()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        GameControl.I.StartGame();
        DesktopGame.Until(static () => GameControl.I.GetGameState() == nameof(GamePlayState));
        _game.Account = 2;
        LoginControl.I.CutoverLogin(); // waits for the end of the level
        App.Advance(3);
        // Starts the game anew while the change of accounts is still waiting for the level to end.
        GameFrameEntry.StartGame("Ternalis", "");
        App.Advance(0.6);
        DesktopGame.Until(static () => MineGameMain.EnterGame && TransitionAnima.state == TransitionAnimaType.Show);
        LoginGame.Play();
        App.Advance(1);

        LoginGame.LogIn();
        Assert.True(_game.SwitchTo(2));
        // The win after the restart belongs to account 1. A higher level here would mean that it
        // went to account 2.
        Assert.Equal(1, LoginGame.Progress.Level);
    }

    [Fact]
    public void After_a_change_of_accounts_goods_still_arrive_once()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        Assert.True(_game.SwitchTo(2));
        var coins = Models.Get<GameModel>().Coins;
        ShopMessages.Delivered.Send(new("VEMORA.coins1", IapConst.IapProductType.comsumer));
        // One pack is worth 500 coins. A gain of 1000 would mean that the message was handled
        // twice after the change, and none that nobody listens any more.
        Assert.Equal(coins + 500, Models.Get<GameModel>().Coins);
    }

    [Fact]
    public void Changing_to_an_account_last_used_yesterday_starts_its_new_day()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        Models.Get<GameModel>().SetDailyGiftPurchasedStatus();
        App.Advance(1);
        Assert.True(_game.SwitchTo(2));
        App.Advance(1);
        Assert.Equal((false, true), DailyGift());
        // The day changes while account 2 is playing, so account 1 doesn't see it happen.
        Clock.SetWall(Clock.Wall.AddDays(1));
        App.Advance(1);

        Assert.True(_game.SwitchTo(1));
        App.Advance(1);
        // The purchase of yesterday is forgotten and a gift is chosen for the new day.
        Assert.Equal((false, true), DailyGift());

        static (bool IsBought, bool IsChosen) DailyGift() => (Models.Get<GameModel>().HasBuyActivityDailyGift, Models.Get<GameModel>().ActivityDailyGiftProductID.Length > 0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tourist_may_take_his_progress_into_an_account(bool takes)
    {
        LoginGame.Play(3);
        var played = Progress;
        LoginGame.LogIn();
        _game.Account = 7;
        LoginControl.I.CutoverLogin();
        App.Advance(20);
        // The login waits for the player's answer, and 20 seconds are not enough to end it.
        Assert.True(LoginGame.Login.IsBusy);
        LoginGame.Login.AnswerBinding(takes);
        LoginGame.Finish();
        // If he declines, he gets the progress of account 7, which is new and so differs from his
        // three wins.
        Assert.Equal(takes, played == Progress);
        var kept = Progress;

        _game.Kill();
        Assert.Equal(kept, Progress);
        Assert.True(App.AdvanceUntil(() => LoginGame.Login.IsSucssLogin, 10));
        Assert.Equal((kept, AccountType.Account), (Progress, ILoginProcedure.accountType));
    }

    // The server has moved him to the account, but he continues as a guest.
    [Fact]
    public void Progress_as_a_guest_after_a_lost_answer_moves_to_the_account()
    {
        LoginGame.LogIn();
        _game.Account = 7;
        LoginControl.I.CutoverLogin();
        App.Advance(20);
        // The server carries out the move, but the game is killed before it learns of it.
        _game.Line = Line.AnswersLost;
        LoginGame.Login.AnswerBinding(true);
        App.Advance(3);
        _game.Kill();

        _game.Line = Line.Good;
        LoginGame.LogIn();
        LoginGame.Play();
        var played = Progress;
        _game.SwitchTo(7);
        Assert.Equal((played, AccountType.Account), (Progress, ILoginProcedure.accountType));
    }

    // The question from an earlier attempt may still be open.
    [Fact]
    public void Answering_the_question_early_does_not_log_in()
    {
        LoginGame.LogIn();
        _game.Line = Line.Slow;
        _game.Account = 7;
        LoginControl.I.CutoverLogin();
        // The slow line leaves three seconds between this request and its answer, in which the
        // question can't have been asked yet for this attempt.
        _game.Wait(() => _game.Asked[^1].EndsWith("/auth/login"));
        LoginGame.Login.AnswerBinding(false);
        App.Advance(20);
        // Still busy, so the early answer was not kept for the question that comes now. Only the
        // second answer ends the login.
        Assert.True(LoginGame.Login.IsBusy);
        LoginGame.Login.AnswerBinding(false);
        Assert.True(LoginGame.Finish());
        Assert.NotEqual("0", GlobalData.LoginUserID);
    }

    [Fact]
    public void Secrets_are_not_logged()
    {
        var lines = new List<string>();
        Log.Written += entry => lines.Add(entry.Text);
        CLog.SetIsShowLog(true);
        // All bits of -1 are set, which covers each tag that is a bit flag.
        CLog.ActiveLogTag((LogTAG)(-1));
        LoginGame.LogIn();
        LoginGame.Play();
        App.Advance(1);
        // The last entry has escaped quotes, as in a record that is sent as a string inside other
        // JSON.
        var secrets = new[] { LoginGame.Login.useInfo.Token!, AppInfoManager.Instance.GetDeviceId(), GlobalData.LoginUserID, "\\\"CurLevel\\\"" };
        Assert.DoesNotContain(lines, line => secrets.Any(line.Contains));
        // Secrets were about to be logged, and are hidden.
        Assert.Contains(lines, line => line.Contains("***"));
    }

    /// <summary>
    /// Plays and kills the game while the login is in the given state, and checks that the
    /// restarted game has the progress.
    /// </summary>
    private void EndIn(Type state)
    {
        // The machine is found by the hash code of the current login. It is looked up on each
        // call, since a restart creates a new login.
        var machine = GameFrameEntry.GetModule<FsmManager>().GetFsm<LoginProcedureBase>($"{LoginGame.Login.GetHashCode()}")!;
        // Compares exact types, so a state derived from the wanted one doesn't count.
        _game.Wait(() => machine.CurrentState!.GetType() == state);
        LoginGame.Play();
        var played = Progress;
        _game.Kill();
        Assert.Equal(played, Progress);
    }

    /// <summary>
    /// A login without any screens: it goes on as soon as the server answers, and always agrees to
    /// take a guest's progress into an account, even one that was played before.
    /// </summary>
    private sealed class BindingLogin : LoginProcedureBase
    {
        public override bool AllowOldPlayerBindTourist => true;

        public override void SuccessToConnectionServer() => Login();

        public override void LoginSuccess() { }

        public override void ShowOldUserBindConfirmTips() => AnswerBinding(true);
    }

    /// <summary>
    /// Logs in without synchronising data, so the progress of each account can only come from this
    /// computer.
    /// </summary>
    private sealed class PlainLogin : LoginProcedureBase
    {
        public override bool NeedSynData => false;

        public override void SuccessToConnectionServer() => Login();

        public override void LoginSuccess() { }
    }
}
