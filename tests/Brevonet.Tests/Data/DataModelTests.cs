/*
 * Checks that the models in DataManagerPool keep their texts in files across restarts, and when
 * they are sent to a server. A typical test begins with Start, changes Notes, saves, and calls
 * Restart, which makes the pool read its files again, so what Notes then holds was really stored.
 * Damaged, locked and unwritable files are made on disk through game.FileOf. Server stands in for
 * the remote side and notes what is uploaded.
 */
using Diorama;
using Diorama.Tools;
using VyrSDK;

namespace Brevonet.Tests.Data;

public sealed class DataModelTests
{
    /// <summary>
    /// Looked up at each use, because Restart replaces the models and a kept reference would still
    /// show the old text.
    /// </summary>
    private static NotesModel Notes => DataManagerPool.Instance.GetModel<NotesModel>()!;

    [Fact]
    public void A_broken_model_stops_no_other_and_keeps_its_file()
    {
        using var game = new TestGame();
        // The broken model is added first, so that its failures come before the work on
        // NotesModel, in loading as well as in saving.
        DataManagerPool.Instance.AddModel(new BrokenModel(), callInit: true);
        DataManagerPool.Instance.AddModel(new NotesModel(), callInit: true);
        Notes.Text = "level 7";
        DataManagerPool.Instance.SaveData();
        Assert.Equal(3, game.TakeErrors().Count); // init, the error that follows from it, save
        DataManagerPool.Instance.UploadDataForKeys(["BrokenModel"]);
        Assert.True(DataManagerPool.Instance.GetModel<BrokenModel>()!.isSaveLocal);
        Restart(game);

        Assert.Equal("level 7", Notes.Text);
        Assert.Null(DataManagerPool.Instance.GetModel<ForeignModel>());
    }

    [Fact]
    public void A_model_that_cant_be_made_stops_no_other()
    {
        using var game = new TestGame();
        // Set before OnInit, which makes the models. One of them fails with a single error, and
        // SturdyModel is there all the same.
        AppSetting.MineGameName = "fragile";
        DataManagerPool.Instance.OnInit();

        Assert.Single(game.TakeErrors());
        Assert.NotNull(DataManagerPool.Instance.GetModel<SturdyModel>());
    }

    [Theory]
    [InlineData(AccountType.TryGame)]
    [InlineData(AccountType.OnlyLogin)]
    public void An_account_without_a_server_keeps_its_progress_here(AccountType type)
    {
        using var game = Start();
        ILoginProcedure.accountType = type;
        Notes.Text = "level 7";
        DataManagerPool.Instance.SaveData();
        Restart(game);

        Assert.Equal("level 7", Notes.Text);
    }

    [Fact]
    public void Saving_an_unchanged_or_empty_game_writes_nothing()
    {
        using var game = Start();
        Notes.Text = "level 7";
        DataManagerPool.Instance.SaveData();
        Restart(game);
        var file = game.FileOf("game/NotesModel.txt");
        // A date long past is put on the file, so any write by the saves below would show as a
        // newer one.
        var written = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        File.SetLastWriteTimeUtc(file, written);

        DataManagerPool.Instance.SaveData();
        DataManagerPool.Instance.SaveData();
        // An empty text must not replace stored progress, so the file keeps "level 7" and its old
        // date.
        Notes.Text = "";
        DataManagerPool.Instance.SaveData();

        Assert.Equal(written, File.GetLastWriteTimeUtc(file));
        Assert.Equal(File.ReadAllText(file), File.ReadAllText(file + ".bak"));
    }

    /// <summary>
    /// The numbers are how many bytes of the file are left, from an empty file to one cut off
    /// further on.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(12)]
    public void A_damaged_file_is_set_aside_and_its_backup_read(int length)
    {
        using var game = Start();
        // Two saves are needed: the second moves level 7 into the backup. Once the main file is
        // cut, the backup gives back level 7, not the newer level 8.
        foreach (var text in new[] { "{\"level\":7}", "{\"level\":8}" })
        {
            Notes.Text = text;
            DataManagerPool.Instance.SaveData();
        }
        var file = game.FileOf("game/NotesModel.txt");
        byte[] damaged = [.. File.ReadAllBytes(file).Take(length)];
        File.WriteAllBytes(file, damaged);
        Restart(game);

        Assert.Equal("{\"level\":7}", Notes.Text);
        // The damaged bytes are kept under a new name instead of being thrown away.
        Assert.Equal(damaged, File.ReadAllBytes(file + ".damaged-1"));
    }

    [Fact]
    public void Failed_writes_are_repeated_at_the_next_save()
    {
        using var game = Start();
        var notices = 0;
        AndroidClass.Answer("showToast", (string msg) => { notices++; });
        // A folder with the file's name makes writing fail, even for an administrator.
        var file = game.FileOf("game/NotesModel.txt");
        Directory.CreateDirectory(file + "/full");

        Notes.Text = "level 7";
        // Ten failed saves in a row must show the player one notice, not ten.
        for (var i = 0; i < 10; i++)
            Notes.OnSave();
        Assert.Equal(1, notices);
        game.TakeErrors();

        Directory.Delete(file, recursive: true);
        // The text hasn't changed since the failed attempts, but it was never stored, so this save
        // must write it and not skip it as unchanged.
        Notes.OnSave();
        Restart(game);

        Assert.Equal("level 7", Notes.Text);
    }

    [Fact]
    public void A_failed_save_is_repeated_without_sending_unchanged_progress_again()
    {
        using var game = Start();
        var server = new Server();
        DataManagerPool.Instance.Server = server;
        ILoginProcedure.accountType = AccountType.Account;
        Notes.Text = "level 7";
        DataManagerPool.Instance.SaveData();

        var file = game.FileOf("game/DeviceModel.txt");
        // The folder blocks just DeviceModel's file. NotesModel was stored and sent before, so the
        // repeated save has to write the device's text without sending "level 7" a second time.
        Directory.CreateDirectory(file + "/full");
        DataManagerPool.Instance.GetModel<DeviceModel>()!.Text = "changed";
        DataManagerPool.Instance.SaveData();
        game.TakeErrors();
        Directory.Delete(file, recursive: true);
        DataManagerPool.Instance.SaveNoted();

        Assert.True(File.Exists(file));
        Assert.Equal(["NotesModel=level 7"], server.Sent);
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("quit")]
    [InlineData("minute")]
    public void Progress_is_saved_automatically(string occasion)
    {
        using var game = Start();
        Notes.Text = "level 7";
        // Set without any explicit save, like the text above, so after the restart both values can
        // come from the automatic save alone.
        GlobalData.Day = 3;
        switch (occasion)
        {
            case "focus":
                Pilot.Focus(false);
                App.Advance(0.1);
                break;
            case "quit":
                App.Quit();
                App.Advance(0.1);
                break;
            default:
                // Runs just past a minute, in frames of half a second.
                App.Advance(61, 0.5);
                break;
        }
        Restart(game);

        Assert.Equal("level 7", Notes.Text);
        Assert.Equal(3, GlobalData.Day);
    }

    [Fact]
    public void A_file_that_cant_be_read_now_is_not_written_over()
    {
        using var game = Start();
        Notes.Text = "level 7";
        DataManagerPool.Instance.SaveData();
        var file = game.FileOf("game/NotesModel.txt");
        // Both the file and its backup are held open without sharing, so this restart can read
        // neither. Locking the file alone would let the backup step in.
        using (new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        using (new FileStream(file + ".bak", FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Restart(game);

        Assert.Equal("", Notes.Text);
        // The model is empty because reading failed, not because there is no progress, so saving
        // must refuse. Even the new text "level 1" may not replace the stored "level 7", which
        // comes back once the locks are gone.
        Assert.False(AutoSave.TrySaveAll());
        Notes.Text = "level 1";
        DataManagerPool.Instance.SaveData();
        // The folders' names tell who the player is.
        Assert.DoesNotContain(game.TakeErrors(), error => error.Contains(Path.GetDirectoryName(file)!));
        Restart(game);

        Assert.Equal("level 7", Notes.Text);
    }

    [Fact]
    public void Changes_in_one_frame_are_saved_together_or_not_at_all()
    {
        using var game = Start();
        var device = DataManagerPool.Instance.GetModel<DeviceModel>()!;
        // Each round asks for the kill one step later in the saving. Wherever it strikes, both
        // models must come back with the same text, either the new one or an earlier one. The last
        // assertion shows that round 6 gets through completely, so the rounds reach the end of the
        // saving.
        for (var kill = 1; kill <= 6; kill++)
        {
            // Set before the changes are noted, since the frame run by App.Step is where they are
            // saved.
            Pilot.KillBefore(kill);
            (Notes.Text, device.Text) = ($"paid {kill}", $"paid {kill}");
            DataManagerPool.Instance.Note(Notes);
            DataManagerPool.Instance.Note(device);
            App.Step();
            game.TakeErrors();
            Restart(game);

            // Fetched again because the restart has replaced the model.
            device = DataManagerPool.Instance.GetModel<DeviceModel>()!;
            Assert.Equal(Notes.Text, device.Text);
        }
        Assert.Equal("paid 6", Notes.Text);
    }

    [Fact]
    public void Another_user_has_a_folder_of_his_own()
    {
        using var game = Start();
        Notes.Text = "same";
        DataManagerPool.Instance.SaveData();

        GlobalData.LoginUserID = "42";
        GamePath.Instance.ReshMineGameDataPath();
        // The text is the same as at the last save, but the folder is new, so it must be written
        // there too. DeviceModel has no text and gets no file.
        DataManagerPool.Instance.SaveData();
        Assert.True(File.Exists(game.FileOf("game/42/NotesModel.txt")));
        Assert.False(File.Exists(game.FileOf("game/42/DeviceModel.txt")));

        // Used as a folder name, this id would lead out of the data folder, so the path falls back
        // to the base folder.
        GlobalData.LoginUserID = "../../etc";
        GamePath.Instance.ReshMineGameDataPath();
        Assert.Equal(GamePath.Instance.MineGameDataBasePath, GamePath.Instance.MineGameDataPath);
    }

    [Fact]
    public void During_a_login_progress_is_kept_here_and_sent_only_when_asked()
    {
        using var game = Start();
        var server = new Server();
        DataManagerPool.Instance.Server = server;
        ILoginProcedure.accountType = AccountType.Account;
        DataManagerPool.SetGlobalStorageDisabled(true);

        Notes.Text = "played on";
        DataManagerPool.Instance.SaveData();
        Assert.Empty(server.Sent);
        // An explicit request sends even while storage is disabled, and a key without a model is
        // passed over.
        DataManagerPool.Instance.UploadDataForKeys(["NotesModel", "unknown"]);
        Assert.Equal(["NotesModel=played on"], server.Sent);

        // From here on a plain SaveData sends again, and the earlier text isn't sent a second
        // time.
        DataManagerPool.SetGlobalStorageDisabled(false);
        Notes.Text = "later";
        DataManagerPool.Instance.SaveData();
        Assert.Equal(["NotesModel=played on", "NotesModel=later"], server.Sent);
        Restart(game);

        Assert.Equal("later", Notes.Text);
    }

    private static TestGame Start()
    {
        // The game has to exist before OnInit, which reads the models from its folder.
        var game = new TestGame();
        DataManagerPool.Instance.OnInit();
        return game;
    }

    private static void Restart(TestGame game)
    {
        // The order matters: OnInit must run after the restart, so that new models are filled from
        // the files.
        game.Restart();
        DataManagerPool.Instance.OnInit();
    }

    private sealed class Server : IGameDataServer
    {
        public List<string> Sent { get; } = [];

        public void RaiseVersion(string dataKey) { }

        public void SaveVersions() { }

        public void Upload(string dataKey, string text)
        {
            // Other models may be uploaded as well; leaving them out keeps the expected lists down
            // to the one under test.
            if (dataKey == "NotesModel")
                Sent.Add($"{dataKey}={text}");
        }

        public void Request(string dataKey) { }
    }
}
