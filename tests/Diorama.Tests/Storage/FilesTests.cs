/*
 * Checks that saved data outlives kills, damage and failed writes, and that the user folder
 * refuses bad paths and a second owner. xUnit makes a new instance for each test method, so
 * _folder is fresh each time and Dispose ends it. The tests start a headless session on that
 * folder, work through Files, and use _folder to read or spoil the raw files behind its back. The
 * kill test runs SaveForever in a second process and reads the same file from this one.
 */
using System.Text;
using Diorama.Storage;
using Testing;

namespace Diorama.Tests.Storage;

public sealed class FilesTests : IDisposable
{
    /// <summary>
    /// A letter of "abc" takes one byte in UTF-8, so this is also the expected length of the file
    /// in bytes.
    /// </summary>
    private const int LongText = 1_000_000;

    private readonly TestFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void A_program_killed_while_saving_leaves_whole_files()
    {
        for (var kill = 0; kill < 4; kill++)
        {
            using var saver = new SecondProcess(SaveForever, _folder.Path);
            // The saver prints this after its first write has returned. Reading earlier could find
            // no file.
            Assert.Equal("saving", saver.Output.ReadLine());
            // A kill would leave the file as it is at that moment, so it must be whole whenever it is read.
            var last = Read();
            // Waits for ten changes of the letter, so that the kill falls into the midst of the
            // writing. It also stops if the saver ends by itself, as the loop would otherwise
            // never finish.
            for (var saves = 0; saves < 10 && saver.IsRunning;)
            {
                var text = Read();
                if (text != last)
                    saves++;
                last = text;
            }
            saver.Kill();

            using var session = Headless.Start(dataFolder: _folder.Path);
            // The saver is dead by now, so the raw read and the read through Files see the same
            // save.
            Assert.Equal(new string(Read(), LongText), Files.ReadText("progress"));
        }

        // Returns the letter that the text repeats.
        char Read()
        {
            var data = _folder.Read("progress");
            // IndexOfAnyExcept gives -1 when no byte differs from the first. A mix such as
            // "aaabbb" would give 3, and a cut file would have the wrong length.
            Assert.Equal((LongText, -1), (data.Length, data.AsSpan().IndexOfAnyExcept(data[0])));
            return (char)data[0];
        }
    }

    [Fact]
    public void Damaged_files_are_set_aside_and_the_backup_is_used()
    {
        using (Headless.Start(dataFolder: _folder.Path))
        {
            Files.Write("a/once", "one");
            _folder.Write("a/once", "");
            // The file was written a single time before it was spoiled, so even a first write must
            // leave a backup.
            Assert.Equal("one", Read("a/once"));
            Files.Delete("a/once");

            Files.Write("a/save", "old");
            Files.Write("a/save", "new");
            // Four bytes fail the check in Read, which wants three, so the backup from the second
            // write, "old", is used.
            _folder.Write("a/save", "dama");
            Assert.Equal("old", Read("a/save"));
        }
        using (Headless.Start(dataFolder: _folder.Path))
        {
            Assert.True(Files.Exists("a/save"));
            // The backup and the files set aside lie in the same folder but aren't listed.
            Assert.Equal(["a/save"], Files.List("a"));
            Assert.Equal("old", Read("a/save"));

            _folder.Write("a/save.bak", "ged");
            // "ged" has the right length but starts with 'g', so now both file and backup are
            // refused and nothing is left to return.
            Assert.Null(Read("a/save"));
            Assert.Equal("dama", File.ReadAllText(_folder["a/save.damaged-1"]));
            Assert.Equal("ged", File.ReadAllText(_folder["a/save.bak.damaged-1"]));
        }

        // Returning null tells Files that the data is damaged. The length is compared first, so
        // data[0] is never read from an empty array.
        static string? Read(string path) => Files.Read(path, data => data.Length == 3 && data[0] != 'g' ? Encoding.UTF8.GetString(data) : null);
    }

    [Fact]
    public void A_failed_write_is_reported_without_the_players_id_and_keeps_the_old_file()
    {
        using var session = Headless.Start(dataFolder: _folder.Path);
        Files.Write("players/4711/save", "old");
        // A folder with this name makes the write fail, while the file "save" itself stays
        // untouched.
        Directory.CreateDirectory(_folder["players/4711/save.new"]);

        Assert.False(Files.Write("players/4711/save", "new"));
        Assert.Equal("old", Files.ReadText("players/4711/save"));
        var error = Assert.Single(session.TakeErrors());
        Assert.Contains("players/***/save", error);
        Assert.DoesNotContain("4711", error);
    }

    [Fact]
    public void The_game_runs_where_nothing_can_be_saved()
    {
        // A plain file stands where a parent folder is needed, so "file/user" can't be created.
        _folder.Write("file", "");
        using var session = Headless.Start(dataFolder: _folder["file/user"]);

        Assert.False(Files.Write("save", "text"));
        Assert.Null(Files.ReadText("save"));
        Prefs.Set("volume", 1);
        // Longer than the second after which changed prefs are written, so that write is tried and
        // fails too. The value must still be readable from memory.
        App.Advance(2);
        Assert.Equal(1, Prefs.Get("volume", 0));
        Assert.Equal(2, session.TakeErrors().Count);
    }

    [Theory]
    [InlineData("../other/save")]
    [InlineData("/tmp/save")]
    [InlineData("")]
    public void Only_the_players_folder_is_written_to(string path)
    {
        // The data folder lies one level down, so "../other/save" would still end inside the test
        // folder if it were let through.
        using var session = Headless.Start(dataFolder: _folder["user"]);

        Assert.False(Files.Write(path, "text"));
        Assert.False(Files.Delete(path));
        Assert.False(Files.DeleteFolder(path));
        Assert.Equal(3, session.TakeErrors().Count);
    }

    [Fact]
    public void Deleted_files_do_not_return_from_the_backup()
    {
        using var session = Headless.Start(dataFolder: _folder.Path);
        Files.Write("save", "old");
        // The second write ensures that a backup with "old" exists, which Delete has to remove as
        // well.
        Files.Write("save", "new");

        Assert.True(Files.Delete("save"));
        Assert.False(Files.Exists("save"));
        Assert.Null(Files.ReadText("save"));
    }

    [Fact]
    public void A_second_program_or_another_user_cannot_use_the_folder()
    {
        var options = new AppOptions { Name = "game", Host = HostKind.Headless, DataFolder = _folder["new"] };
        // The first UserFolder is held until the assertion is done. Disposing it must free the
        // folder, or the next line would throw.
        using (new UserFolder(options))
            Assert.Contains("already running", Assert.Throws<AlreadyRunningException>(() => new UserFolder(options)).Message);
        new UserFolder(options).Dispose();
        // On Unix the new folder is open to its owner alone. GetUnixFileMode isn't supported on
        // Windows, so that test must come first.
        Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(_folder["new"]) == (UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute));
    }

    [Fact]
    public void A_folder_that_can_only_be_read_is_not_in_use()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Links take special rights there.");
        // A running program can't be written to, like a file on a read-only disk.
        File.CreateSymbolicLink(_folder["running.lock"], Environment.ProcessPath!);

        // Passes if the constructor doesn't throw: a lock file that can't be opened for writing
        // must not count as a running program.
        new UserFolder(new AppOptions { Name = "game", Host = HostKind.Headless, DataFolder = _folder.Path }).Dispose();
    }

    // Each text repeats one letter. The texts are created in advance, so that the process spends nearly all its time writing.
    private static void SaveForever(string folder)
    {
        using var session = Headless.Start(dataFolder: folder);
        var texts = "abc".Select(letter => Encoding.UTF8.GetBytes(new string(letter, LongText))).ToList();
        for (var i = 0; ; i++)
        {
            // Neighbouring saves differ in their letter (a, b, c, a), which lets the reader notice
            // a new save. The loop ends by the kill.
            Files.Write("progress", texts[i % texts.Count]);
            if (i == 0)
                Console.WriteLine("saving");
        }
    }
}
