/*
 * Plays the game through a LoginGame and checks whose state of a model is left after a login: the
 * one on this computer or the one on the server. A test usually logs in, wins something, advances
 * the time so that it can be uploaded, and then creates a rival copy with MoveTo, PlayElsewhere or
 * SaveElsewhere. Kill, SwitchTo or another login then makes the game choose. Progress reads the
 * running game, so the expected value has to be stored before the step that restarts the game or
 * changes the account. Uploaded is cleared just before the part whose uploads are checked.
 */
using System.Text;
using Brevonet;
using Diorama;
using Diorama.Net;
using Diorama.Tools;
using Ternalis.UI.MainMenu;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

/// <summary>Decides between the progress on this computer and a copy on the server, which may come from another computer.</summary>
public sealed class NewerCopyTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no case sees the accounts,
    /// files or server of another.
    /// </summary>
    private readonly LoginGame _game = new();

    /// <summary>
    /// A value tuple: a stored one is a snapshot that later play doesn't change, and one assertion
    /// compares level, coins and magnets.
    /// </summary>
    private static (int Level, int Coins, int Magnets) Progress => LoginGame.Progress;

    public void Dispose()
    {
        // The using block disposes of the game even if TakeRefusals throws, so a failing test
        // can't leave it running for the next one.
        using (_game)
            _game.TakeRefusals();
    }

    [Fact]
    public void The_newer_copy_counts_for_each_model()
    {
        LoginGame.Play();
        LoginGame.LogIn();
        App.Advance(0.5);
        var files = _game["LocalFile"];
        // Keeps the state before the four levels. It later plays the part of the computer on which
        // he stopped earlier.
        Copy(files, _game["other"]);

        // On this computer he continues and uploads his progress …
        for (var i = 0; i < 4; i++)
        {
            LoginGame.Play();
            App.Advance(0.5);
        }
        var newer = Progress;
        // … and on the other one he had stopped earlier.
        _game.Kill(() =>
        {
            // Deleting has to come first, because Copy doesn't overwrite and would throw at the
            // first file that still exists.
            Directory.Delete(files, recursive: true);
            Copy(_game["other"], files);
        });
        // Proves that the restarted game has really loaded the old files. Without this, the last
        // comparison would also pass if nothing came from the server.
        Assert.NotEqual(newer, Progress);
        LoginGame.GoHome();
        Assert.True(App.AdvanceUntil(() => LoginGame.Login.IsSucssLogin, 10));
        Assert.Equal(newer, Progress);

        // Now the other way round: two levels are won without a network, so the server has the
        // older copy, and the login must leave the local one alone.
        _game.Line = Line.NoNetwork;
        _game.Kill();
        LoginGame.Play(2);
        newer = Progress;
        _game.Line = Line.Good;
        _game.Kill();
        Assert.True(App.AdvanceUntil(() => LoginGame.Login.IsSucssLogin, 10));
        Assert.Equal(newer, Progress);

        static void Copy(string from, string to)
        {
            foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
            {
                var target = Path.Combine(to, Path.GetRelativePath(from, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target);
            }
        }
    }

    // Plays briefly each time, usually on a new day, which changes some data automatically.
    [Fact]
    public void Progress_follows_a_player_between_two_computers()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        for (var i = 0; i < 8; i++)
        {
            Models.Get<GameModel>().CoinChange(true, 5);
            App.Advance(1);
            var played = Progress;
            // Goes to computer 1, 0, 1 and so on. Eight moves of 18 hours make six days, so some
            // moves stay within the same day and others reach the next one.
            _game.MoveTo((i + 1) % 2, TimeSpan.FromHours(18));
            LoginGame.GoHome();
            // The game may log in by itself after the move. If it hasn't within the given time,
            // the test does it by hand.
            if (!App.AdvanceUntil(() => LoginGame.Login.IsSucssLogin, 10))
                LoginGame.LogIn();
            Assert.Equal(played, Progress);
        }
    }

    [Fact]
    public void Levels_won_after_the_server_was_restored_from_a_backup_reach_the_other_computer()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        // Taken after the first login, so the restored server knows the account but neither the
        // map nor the levels that follow.
        var backup = File.ReadAllBytes(_game["Services/server.json"]);
        Models.Get<BgModel>().UnlockOneMap(2);
        for (var i = 0; i < 5; i++)
        {
            LoginGame.Play();
            App.Advance(1);
        }
        _game.MoveTo(1);
        LoginGame.LogIn();
        // From here on the server has an older state than the one this computer received at its
        // login. What is missing there has to be uploaded again, or the other computer couldn't
        // get the level won next.
        _game.Kill(() => File.WriteAllBytes(_game["Services/server.json"], backup));
        LoginGame.LogIn();
        LoginGame.Play();
        App.Advance(1);
        var played = Progress;
        _game.MoveTo(0);
        LoginGame.LogIn();
        Assert.Equal((played, true), (Progress, Models.Get<BgModel>().GetBgItemByID(2).unlock));
    }

    // The win isn't uploaded before he opens the game on the other computer, where a new day starts each time.
    [Fact]
    public void A_win_just_before_leaving_survives_days_on_another_computer()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        // Both computers get the account's progress first, so the later logins meet an existing
        // local copy and not an empty folder.
        _game.MoveTo(1);
        LoginGame.LogIn();
        _game.MoveTo(0);
        LoginGame.LogIn();
        Models.Get<BgModel>().UnlockOneMap(2);
        LoginGame.Play();
        var played = Progress;
        for (var i = 1; i <= 3; i++)
        {
            _game.MoveTo(1, TimeSpan.FromDays(1));
            LoginGame.LogIn();
            // Gives the other computer a change of its own in BgModel, the same model that holds
            // the map unlocked on the first one.
            Models.Get<BgModel>().ID = i;
            App.Advance(5);
        }
        _game.MoveTo(0);
        LoginGame.LogIn();
        Assert.Equal((played, true), (Progress, Models.Get<BgModel>().GetBgItemByID(2).unlock));
    }

    // The game was still open here. He taps something at once or starts a level, which he may finish first.
    [Theory]
    [InlineData("")]
    [InlineData(GloabalDesc.MatchSceneName)]
    [InlineData(GloabalDesc.RingSceneName)]
    public void Progress_from_another_computer_arrives_in_the_running_game(string scene)
    {
        _game.Account = 1;
        LoginGame.LogIn();
        App.Advance(1);
        _game.PlayElsewhere(levels: 4);
        App.Advance(600, 1);
        if (scene.Length > 0)
            GameControl.I.StartGame(scene);
        // Small changes keep making the local record differ while the other copy waits to be taken
        // over.
        for (var i = 0; i < 20; i++)
        {
            Models.Get<GameModel>().CoinChange(true, 1);
            App.Advance(0.5);
        }
        // Four levels won elsewhere lead from level 1 to 5. While a scene is being played the
        // level must stay 1, and the 5 may appear only after the return home.
        Assert.Equal(scene.Length > 0 ? 1 : 5, Progress.Level);
        LoginGame.GoHome();
        App.Advance(5);
        Assert.Equal((5, true), (Progress.Level, ILoginProcedure.IsUseServer));
    }

    [Fact]
    public void Who_returns_to_the_open_window_sees_what_he_has_won_elsewhere()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        App.Advance(1);
        _game.PlayElsewhere(levels: 4);
        Pilot.Focus(false);
        // Lets a frame run without focus, so the game can notice that the window was left before
        // it gets the focus back.
        App.Step();
        Pilot.Focus(true);
        App.Advance(5);
        Assert.Equal(5, Progress.Level);
    }

    /// <param name="isLogInAnew">True: the computer doesn't have the account's progress. False: it does, and he has played on.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_copy_that_only_a_newer_version_can_read_is_neither_taken_nor_written_over(bool isLogInAnew)
    {
        _game.Account = 1;
        LoginGame.LogIn();
        App.Advance(1);
        // Turns "Stars":3, for example, into "Stars":[1,2],"Before":3. The text is still valid
        // JSON, but Stars is now a list, which this version can't load.
        _game.PlayElsewhere(levels: 4, static text => text.Replace("\"Stars\":", "\"Stars\":[1,2],\"Before\":"));
        if (isLogInAnew)
            _game.Kill(() => Directory.Delete(_game["LocalFile"], recursive: true));
        else
            _game.Kill();
        LoginGame.Play();
        var played = Progress;
        _game.Uploaded.Clear();

        LoginGame.LogIn();
        // The login must fail and leave the progress as it was, even though the server's copy has
        // more levels.
        Assert.Equal((false, played), (LoginGame.Login.IsSucssLogin, Progress));
        App.Advance(0.2);
        Assert.Contains(GameFrameEntry.GetModule<LangModule>().Get("Login.Update"), Pilot.Dump());
        LoginGame.Play();
        // Leaves plenty of time for an upload after the new level. One would write over the copy
        // that this version couldn't read.
        App.Advance(90);
        Assert.Empty(_game.Uploaded);
        Assert.True(LoginControl.I.HasCaughtUp); // the daily gift waits for it
    }

    [Fact]
    public void Older_versions_keep_the_fields_of_newer_ones()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        // Unlike a changed type, an additional field leaves Stars readable, so the copy is
        // accepted and the level becomes 1 + 4 = 5.
        _game.PlayElsewhere(levels: 4, static text => text.Replace("\"Stars\":", "\"Medals\":[1,2],\"Stars\":"));
        _game.Kill();
        LoginGame.LogIn();
        Assert.Equal(5, Progress.Level);
        // Makes this version save the model itself. Before that, the file could simply be the text
        // that was downloaded.
        LoginGame.Play();
        Assert.Contains("\"Medals\":[1,2]", LocalFileCrypt.ReadDataFile(nameof(GameModel), perUser: true));
    }

    [Fact]
    public void Changes_made_offline_do_not_hide_a_level_won_elsewhere()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        LoginGame.Play();
        App.Advance(1);
        _game.Line = Line.NoNetwork;
        _game.Kill();
        // Makes the local record differ from the last upload while it is still at level 2. The
        // server's copy reaches level 3 through the win elsewhere and must prevail.
        Models.Get<GameModel>().CoinChange(true, 1);
        App.Advance(0.1);
        _game.PlayElsewhere(levels: 1);
        _game.Line = Line.Good;
        _game.Kill();
        // The screen is opened before the login has finished, so it has to be refreshed when level
        // 3 arrives. The last assertion checks the text shown, not just the model.
        GameControl.I.ShowGameReadyUI();
        _game.Wait(() => LoginGame.Login.IsSucssLogin);
        Assert.Equal(3, Progress.Level);
        Assert.Contains("Level 3", Pilot.Texts());
    }

    // The gift changes the record. If it came before the other computer's copy, the old record would count as newer.
    [Fact]
    public void The_daily_gift_waits_for_what_was_won_on_another_computer()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        LoginGame.Play(20);
        App.Advance(1);
        _game.PlayElsewhere(levels: 3);
        // On a slow line the other computer's copy arrives late, which gives the gift a chance to
        // come too early.
        _game.Line = Line.Slow;
        _game.MoveTo(0, TimeSpan.FromDays(1));

        _game.Wait(static () => GameFrameEntry.GetModule<UIModule>().GetUI<SignUI>() is not null);

        // 20 levels here and 3 elsewhere lead from level 1 to 24. The 2 shows that the gift
        // continued the series of days.
        Assert.Equal((24, 2), (Progress.Level, Models.Get<GameModel>().ContinuousSignDay));
    }

    // The server counts every upload, although nothing is newer.
    [Fact]
    public void Repeated_uploads_do_not_replace_a_level_won_later()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        App.Advance(1);
        // Uploads reach the server but their answers don't come back, so the game can't know that
        // they succeeded and sends them again.
        _game.Line = Line.AnswersLost;
        LoginGame.Play();
        App.Advance(300, 0.05);
        _game.Line = Line.NoNetwork;
        _game.Kill();
        // Won without a network, so the server doesn't have it, however many uploads it has
        // counted before.
        LoginGame.Play();
        var played = Progress;
        _game.Line = Line.Good;
        LoginGame.LogIn();
        Assert.Equal(played, Progress);
    }

    // Otherwise its copy would count as newer than a level won offline on the first computer.
    [Fact]
    public void A_login_on_another_computer_uploads_no_progress()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        // Without its local files, this computer is like one on which the account has never been
        // used.
        _game.Kill(() => Directory.Delete(_game["LocalFile"], recursive: true));
        _game.Uploaded.Clear();
        LoginGame.LogIn();
        App.Advance(5);
        Assert.DoesNotContain(nameof(GameModel), _game.Uploaded);
    }

    [Fact]
    public void The_first_progress_of_a_new_account_is_uploaded_once()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        _game.SwitchTo(2);
        App.Advance(3);
        _game.SwitchTo(1);
        // Cleared after the return to account 1, so what counts is the second visit to account 2.
        // The first one may upload its new progress.
        _game.Uploaded.Clear();
        _game.SwitchTo(2);
        Assert.Empty(_game.Uploaded);
    }

    /// <param name="text">The model can't load the second one.</param>
    [Theory]
    [InlineData("""{"Day":1}""")]
    [InlineData("""{"Day":null}""")]
    public void What_arrives_is_kept_as_it_is_and_not_sent_back(string text)
    {
        // Has to be registered before the login, so that the model takes part in the exchange with
        // the server.
        DataManagerPool.Instance.AddModel(new DiaryModel(), callInit: true);
        _game.Account = 1;
        LoginGame.LogIn();
        SaveElsewhere(nameof(DiaryModel), text, times: 1);
        _game.SwitchTo(2);
        _game.Uploaded.Clear();
        _game.SwitchTo(1);
        // Forces a save after the text has arrived. For the second text the model has thrown and
        // still holds something else, which must not replace the file.
        AutoSave.SaveAll();
        App.Advance(1);
        _game.TakeErrors();
        Assert.Equal(text, LocalFileCrypt.ReadDataFile(nameof(DiaryModel), perUser: true));
        Assert.DoesNotContain(nameof(DiaryModel), _game.Uploaded);
    }

    /// <param name="hasBackup">There is a backup from before the last win.</param>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void A_lost_file_comes_back_from_the_server(bool whileAway, bool hasBackup)
    {
        _game.Account = 1;
        LoginGame.LogIn();
        LoginGame.Play(5);
        App.Advance(1);
        // The path is fetched while account 1 is logged in, because a path per user could belong
        // to account 2 after the switch.
        var (played, file) = (Progress, LocalFileCrypt.DataFile(nameof(GameModel), perUser: true));
        if (whileAway)
        {
            _game.SwitchTo(2);
            Lose();
            _game.SwitchTo(1);
        }
        else
        {
            // The game writes a new player's file before it can request the stored one.
            _game.Kill(Lose);
            App.Step();
            _game.Kill();
            // The new player even wins a level before the login, so his record has changed too. It
            // must still give way to the stored one.
            LoginGame.Play();
            LoginGame.GoHome();
            _game.Wait(() => LoginGame.Login.IsSucssLogin);
        }
        Assert.Equal(played, Progress);

        void Lose()
        {
            File.Delete(file);
            if (!hasBackup)
                File.Delete(file + ".bak");
        }
    }

    [Fact]
    public void A_change_in_the_last_frame_of_a_login_reaches_the_server()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        // Puts something newer on the server. Otherwise the login would have nothing to replace
        // and wouldn't ask MayReplace.
        _game.PlayElsewhere(levels: 1);
        _game.Kill(_game.Uploaded.Clear);
        // Asked right before the progress is replaced.
        GameDataVersionMgr.Instance.MayReplace = static () =>
        {
            // Changes a model at the last moment and still permits the replacement. The change has
            // to be uploaded, not lost between the two.
            Models.Get<BgModel>().ID = 2;
            return true;
        };
        LoginGame.LogIn();
        App.Advance(1);
        Assert.Contains(nameof(BgModel), _game.Uploaded);
    }

    // The table of versions is small and may still find room on the disk.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Levels_won_with_a_full_disk_come_back_from_the_server(bool changesAccount)
    {
        _game.Account = 1;
        LoginGame.LogIn();
        App.Advance(1);
        // A folder with this name keeps the game from creating a file there, so saving GameModel
        // fails while other models can still be written.
        var obstacle = Directory.CreateDirectory(LocalFileCrypt.DataFile(nameof(GameModel), perUser: true) + ".new"); // where the game would write
        LoginGame.Play(3);
        App.Advance(1);
        var played = Progress;
        if (changesAccount)
            _game.SwitchTo(2);
        _game.TakeErrors();
        // Removed during the restart, so the game starts with the old file although the server
        // already has the three levels.
        _game.Kill(obstacle.Delete);
        LoginGame.GoHome();
        _game.Wait(() => LoginGame.Login.IsSucssLogin);
        if (changesAccount)
            _game.SwitchTo(1);
        Assert.Equal(played, Progress);
    }

    [Fact]
    public void Progress_from_the_server_needs_no_room_on_the_disk()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        LoginGame.Play(3);
        App.Advance(1);
        var (played, file) = (Progress, LocalFileCrypt.DataFile(nameof(GameModel), perUser: true));
        _game.SwitchTo(2);
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
        // CreateDirectory also restores the parent folder just deleted, so it is only this one
        // file that can't be written.
        var obstacle = Directory.CreateDirectory(file + ".new"); // where the game would write
        _game.SwitchTo(1);
        Assert.Equal(played, Progress);
        AutoSave.SaveAll(); // fails again

        _game.TakeErrors();
        obstacle.Delete();
        LoginGame.Play();
        played = Progress;
        App.Advance(1);
        _game.Kill(_game.Uploaded.Clear);
        // Checked before the login, so the progress must come from the disk: saving works again
        // once the obstacle is gone.
        Assert.Equal(played, Progress);
        _game.Wait(() => LoginGame.Login.IsSucssLogin);
        Assert.Empty(_game.Uploaded); // otherwise its copy would count as newer than what was played offline on another computer
    }

    [Fact]
    public void Only_what_is_newer_on_the_server_is_replaced()
    {
        LoginGame.LogIn();
        App.Advance(0.5);
        // The text from before the two stars are won. Sent to the server later, it stands for a
        // chest with 0 stars.
        var file = LocalFileCrypt.ReadGameData(LocalFileCrypt.DataFile(nameof(ActivityModel), perUser: true));
        LoginGame.Play();
        Activities.UpdateActivityDataOfLevelUp(stars: 2);
        App.Advance(0.5);
        var played = Progress;
        // He has emptied the star chest on the other computer.
        SaveElsewhere(nameof(ActivityModel), file, times: 2);

        _game.Kill(() => _game.Uploaded.Clear());
        // Right after the start the local stars still count. The login then replaces them with 0
        // but keeps the level, because each model is compared by itself.
        Assert.Equal((played, 2), (Progress, Activities.StarCount));
        _game.Wait(() => LoginGame.Login.IsSucssLogin);
        Assert.Equal((played, 0), (Progress, Activities.StarCount));
        Assert.DoesNotContain(nameof(ActivityModel), _game.Uploaded);
    }

    /// <param name="isAway">The newer copy arrives when the player returns from another account.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Purchases_survive_a_newer_copy_from_another_computer(bool isAway)
    {
        _game.Account = 1;
        LoginGame.LogIn();
        App.Advance(0.5);
        // Read before the purchase, so the copy sent later lacks the 500 coins.
        var file = LocalFileCrypt.ReadGameData(LocalFileCrypt.DataFile(nameof(GameModel), perUser: true));
        var coins = Models.Get<GameModel>().Coins;
        SDKMessage.Send("getFailedOrdersByPlatCallback", """[{"orderNo":"1","prodId":"VEMORA.coins1","platStatus":"1","clientStatus":"0"}]""");
        App.Advance(0.5);
        // Five uploads put the server's count for this model ahead of this computer's, so the copy
        // without the purchase counts as newer.
        SaveElsewhere(nameof(GameModel), file, times: 5);

        // The second round shows that the coins aren't added again at the next login: the sum
        // stays at 500 more, not 1000.
        for (var i = 0; i < 2; i++)
        {
            if (isAway)
                Assert.True(_game.SwitchTo(2) && _game.SwitchTo(1));
            else
                _game.Kill();
            LoginGame.GoHome();
            _game.Wait(() => LoginGame.Login.IsSucssLogin);
            App.Advance(0.5);
            Assert.Equal(coins + 500, Models.Get<GameModel>().Coins);
        }
    }

    // On the other computer he has won a level and a magnet for some minutes.
    [Fact]
    public void A_day_without_ads_is_not_lost_to_play_at_another_computer()
    {
        _game.Account = 1;
        LoginGame.LogIn();
        _game.MoveTo(1);
        LoginGame.LogIn();
        App.Advance(1);
        _game.Line = Line.NoNetwork;
        _game.Kill();
        // Changes TimeModel offline, the model that also holds AdsReturn. So both computers have
        // news in the same record, and neither copy may simply replace the other.
        Models.Get<TimeModel>().AddPropTime((int)PropType.MAGNET, 5);
        LoginGame.Play();

        _game.Line = Line.Good;
        _game.MoveTo(0);
        LoginGame.LogIn();
        SDKMessage.Send("getFailedOrdersByPlatCallback", """[{"orderNo":"1","prodId":"VEMORA.TemporaryRemoveADFull","platStatus":"1","clientStatus":"0"}]""");
        App.Advance(1);
        _game.MoveTo(1);
        LoginGame.LogIn();
        Assert.NotNull(Models.Get<TimeModel>().AdsReturn);
    }

    // Simulates a save on another computer.
    private void SaveElsewhere(string model, string text, int times)
    {
        // The request contains a single model, so the server's copies of the others stay as they
        // are.
        var upload = Encoding.UTF8.GetBytes(Json.Instance.ToJson(new RequestSendGameData { Datas = { [model] = text } }));
        // Sent past the game with its current token, so a login must come first and the game
        // doesn't learn of the new copy. The server counts each request as a save, so a higher
        // number makes the copy newer.
        for (var i = 0; i < times; i++)
            _game.Ask(() => Web.Send(new WebRequest("http://inside.test/data/private/update", "POST", upload) { Headers = { ["token"] = LoginGame.Login.useInfo.Token! } }));
    }

    // Saves its text as it is, and doesn't tell which changes are news.
    private sealed class DiaryModel : DataManagerBase
    {
        private string _text = "{}";

        /// <summary>
        /// Takes the same path as a text from the server, so a stored text with null fails here as
        /// well.
        /// </summary>
        public override void OnInit() => UpdateDataCallBack(ReadLocalData());

        public override void OnSave() => SaveLocalData(_text);

        public override void OnRelease() { }

        /// <summary>
        /// Throws before the assignment, so after {"Day":null} the field keeps its previous text,
        /// and OnSave would write that one.
        /// </summary>
        protected override void UpdateDataCallBack(string text) => _text = text.Contains("null") ? throw new FormatException() : text;
    }
}
