/*
 * Tests FileManager, GamePath and LocalFileCrypt on real files in a TestGame's temporary folders.
 * Covered are searching, moving and saving, files that stand where a folder is needed, the limit
 * to the player's folder, and a fresh start that sets old progress aside. Some tests compare the
 * count of logged errors, so a change in what gets logged can break them.
 */
using Brevonet.Tests.Data;
using Diorama;
using VyrSDK;

namespace Brevonet.Tests.Tools;

public sealed class FileManagerTests
{
    [Fact]
    public void Files_are_found_by_their_ending_and_empty_folders_removed()
    {
        using var game = new TestGame();
        var files = FileManager.Instance;
        var root = GamePath.Instance.RootPath + "tree/";
        foreach (var path in new[] { "a.txt", "x/b.Txt", "x/c.png" })
            Assert.True(files.SaveFile(root + path, "text"));
        files.CheckDirection(root + "empty/deep");

        // Searches subfolders and ignores the case of the ending. The result is sorted here
        // because the test relies on no order. GetSubFiles stays in the one folder and does
        // respect case.
        Assert.Equal([root + "a.txt", root + "x/b.Txt"], files.GetAllFiles(root, "TXT")!.Order());
        Assert.Equal([root + "a.txt"], files.GetSubFiles(root, "txt"));
        Assert.Empty(files.GetSubFiles(root, "TXT"));
        // A folder that holds only empty folders counts as empty, while the root still has files
        // and must stay.
        Assert.True(files.RemoveEmptyDirectory(root + "empty"));
        Assert.False(files.RemoveEmptyDirectory(root));

        files.MoveFile(root + "a.txt", root + "moved/a.txt");
        // Moving a file onto itself must not delete it, as clearing the target first would.
        files.MoveFile(root + "moved/a.txt", root + "moved/a.txt");
        // A missing file reads as "" when text is wanted, but as null for bytes.
        Assert.Equal("", files.ReadFileText(root + "a.txt"));
        Assert.Equal("text", files.ReadFileText(root + "moved/a.txt"));
        Assert.Null(files.ReadFileBytes(root + "a.txt"));
    }

    [Fact]
    public void Files_that_block_a_folder_are_replaced()
    {
        using var game = new TestGame();
        var files = FileManager.Instance;
        var blocking = GamePath.Instance.RootPath + "blocking";
        files.SaveFile(blocking, "text");

        // The folder needed has the name of an existing file, which must give way to it.
        Assert.True(files.SaveAllLines(blocking + "/lines.txt", ["one", "two"]));
        Assert.Equal(["one", "two"], files.ReadAllLines(blocking + "/lines.txt")!);

        // A bare name has no folder part, and the name itself must not be made into a folder.
        files.CheckFileSavePath("bare.txt", removeBlockingFile: false);
        Assert.False(Directory.Exists("bare.txt"));
    }

    [Fact]
    public void A_folder_that_can_not_be_made_does_not_stop_the_start()
    {
        using var game = new TestGame();
        // The file takes the name of the game's folder, MineGameName being "game". Errors are
        // logged, but the patch folder must exist all the same.
        FileManager.Instance.SaveFile(GamePath.Instance.RootPath + "game", "text");

        GamePath.Instance.FindMineGamePath();

        Assert.NotEmpty(game.TakeErrors());
        Assert.True(Directory.Exists(GamePath.Instance.PatchAseetsPath));
    }

    [Fact]
    public void Short_paths_mean_the_players_folder_and_lists_show_no_backups()
    {
        using var game = new TestGame();
        var files = FileManager.Instance;
        // Saves each file twice, the second time by adding a line; the listing below must show no
        // backups.
        foreach (var path in new[] { "notes/b.txt", "notes/a/deep/c.txt", "notes/a/d.txt" })
            Assert.True(files.SaveAllLines(path, ["one"]) && files.SaveLine(path, "two"));

        Assert.Equal(["one", "two"], files.ReadAllLines("notes/b.txt")!);
        // "one" and "two" with a one-byte line end each make 8 bytes.
        Assert.Equal(8, files.GetFileSize("notes/b.txt"));
        Assert.True(File.Exists(game.FileOf("../notes/b.txt")));
        // An empty ending matches every file. The files of a folder come before those of its
        // subfolders, so c.txt is last.
        Assert.Equal(["b.txt", "d.txt", "c.txt"], files.GetAllFiles("notes", "")!.Select(path => FilePathHelper.GetFileName(path)!));
    }

    [Fact]
    public void Files_outside_the_players_folder_are_never_changed()
    {
        using var game = new TestGame(("kept/file.txt", "text"));
        var files = FileManager.Instance;
        // Climbs out of the player's folder into the content folder. Both this path and a relative
        // one with ".." must be refused.
        var outside = game.FileOf("../../content/kept");

        Assert.False(files.SaveLine(outside + "/file.txt", "more"));
        Assert.False(files.SaveLine("../content/kept/new.txt", "more"));
        files.DeletDir(outside);
        files.DelDir(outside);
        files.MoveFolder(outside, "stolen");
        Assert.False(files.RemoveEmptyDirectory(outside));

        Assert.Equal("text", File.ReadAllText(outside + "/file.txt"));
        // Six calls were refused, and each must log one error.
        Assert.Equal(6, game.TakeErrors().Count);
    }

    [Fact]
    public void Beginning_anew_keeps_the_old_progress_aside_and_saves_nothing_more()
    {
        using var game = new TestGame();
        // Progress is saved in three places, the model, GlobalData and the SDK's cash data, and
        // the fresh start has to reach them all.
        var model = DataManagerPool.Instance.AddModel(new NotesModel { Text = "level 7" }, callInit: false);
        GlobalData.Day = 7;
        CashDataUtility.SDKGlobalCashData.lastGameName = "game";
        AutoSave.SaveAll();
        CashDataUtility.SaveGlobalCashData();

        LocalFileCrypt.ClearLocalDataFolders();
        // Everything is changed again and each occasion to save is given: an explicit call, a
        // frame and quitting. Any write would bring old progress back after the restart.
        model.Text = "level 8";
        GlobalData.Day = 8;
        CashDataUtility.SaveGlobalCashData();
        App.Step();
        App.Quit();
        App.Step();
        game.Restart();

        Assert.Equal("", LocalFileCrypt.ReadDataFile(model.DataKey, perUser: true));
        Assert.Equal(0, GlobalData.Day);
        Assert.Equal("", CashDataUtility.SDKGlobalCashData.lastGameName);
        // The old folders are renamed, not deleted, so the former progress can still be found.
        Assert.True(File.Exists(game.FileOf("game.aside-1/NotesModel.txt")));
        Assert.True(File.Exists(game.FileOf("UserData.aside-1/UserData.txt")));
    }
}
