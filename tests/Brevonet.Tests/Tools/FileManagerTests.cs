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

        Assert.Equal([root + "a.txt", root + "x/b.Txt"], files.GetAllFiles(root, "TXT")!.Order());
        Assert.Equal([root + "a.txt"], files.GetSubFiles(root, "txt"));
        Assert.Empty(files.GetSubFiles(root, "TXT"));
        Assert.True(files.RemoveEmptyDirectory(root + "empty"));
        Assert.False(files.RemoveEmptyDirectory(root));

        files.MoveFile(root + "a.txt", root + "moved/a.txt");
        Assert.Equal("", files.ReadFileText(root + "a.txt"));
        Assert.Equal("text", files.ReadFileText(root + "moved/a.txt"));
        Assert.Null(files.ReadFileBytes(root + "a.txt"));
    }

    [Fact]
    public void A_file_in_the_place_of_a_folder_gives_way()
    {
        using var game = new TestGame();
        var files = FileManager.Instance;
        var blocking = GamePath.Instance.RootPath + "blocking";
        files.SaveFile(blocking, "text");

        Assert.True(files.SaveAllLines(blocking + "/lines.txt", ["one", "two"]));
        Assert.Equal(["one", "two"], files.ReadAllLines(blocking + "/lines.txt")!);

        files.CheckFileSavePath("bare.txt", removeBlockingFile: false);
        Assert.False(Directory.Exists("bare.txt"));
    }

    [Fact]
    public void Beginning_anew_keeps_the_old_progress_aside()
    {
        using var game = new TestGame();
        LocalFileCrypt.SaveDataFile("GameModel", "level 7", perUser: true);
        UserDataPrefs.OnSave();

        LocalFileCrypt.ClearLocalDataFolders();

        Assert.Equal("", LocalFileCrypt.ReadDataFile("GameModel", perUser: true));
        Assert.True(File.Exists(game.FileOf("game.aside-1/GameModel.txt")));
        Assert.True(File.Exists(game.FileOf("UserData.aside-1/UserData.txt")));
    }
}
