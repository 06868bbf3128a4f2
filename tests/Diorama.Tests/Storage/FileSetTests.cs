/*
 * Checks that saving several files at once leaves them all old or all new, whatever interrupts it.
 * The helper Write saves up to three files in one call, and a list in saving.txt lets a later
 * session complete what was begun. Tests therefore open one session to save and a second on the
 * same folder to see what its start makes of the remains. A directory in the place of a file
 * stands in for a disk that refuses to write.
 */
using System.Text;
using Diorama.Storage;
using Diorama.Tools;
using Testing;

namespace Diorama.Tests.Storage;

public sealed class FileSetTests : IDisposable
{
    private readonly TestFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void A_kill_before_any_replacement_leaves_all_files_old_or_all_new()
    {
        var found = new List<string>();
        var isKilled = true;
        // Each pass kills the save one replacement later than the pass before, until a save gets
        // through without being killed.
        for (var kill = 1; isKilled; kill++)
        {
            using (Headless.Start(dataFolder: _folder.Path))
            {
                Assert.True(Write("old", "old"));
                // The third file is missing in the old state, so the save has to create a file as
                // well as replace two.
                Files.Delete("folder/third");
                Pilot.KillBefore(kill);
                try
                {
                    Write("new", "new", "new");
                }
                catch (Exception) when (Pilot.IsKilled)
                {
                }
                isKilled = Pilot.IsKilled;
                // After the kill further saves must fail too, as in a dead process. If there was
                // no kill, the save is not tried, or it would overwrite the finished state.
                Assert.False(isKilled && Files.Write("first", "later"));
            }
            // Starting again settles the interrupted save. The missing third file reads as
            // nothing, and Trim removes the space before it.
            using (Headless.Start(dataFolder: _folder.Path))
                found.Add($"{Files.ReadText("first")} {Files.ReadText("folder/second")} {Files.ReadText("folder/third")}".Trim());
        }

        Assert.Equal("old old", found[0]);
        Assert.All(found, static state => Assert.True(state is "old old" or "new new new", state));
        // Six passes that were killed and a last one that ran to its end.
        Assert.Equal(7, found.Count);
    }

    [Fact]
    public void A_save_that_cant_be_completed_now_is_completed_later()
    {
        using (var session = Headless.Start(dataFolder: _folder.Path))
        {
            // A directory where the file belongs makes its replacement fail, while the new
            // contents can still be written beside it.
            Directory.CreateDirectory(_folder["folder/second"]);
            Assert.False(Write("new", "new", "new"));
            // Another try fails too, but keeps what is needed later.
            Assert.False(Write("new", "new", "new"));
            Assert.Equal("new", Files.ReadText("folder/third"));
            // Nor do a save of another file, and one for which the disk has no room.
            Assert.False(Write("newer"));
            // Blocks the file that would hold the next contents, so this save fails before it
            // replaces anything.
            Directory.CreateDirectory(_folder["folder/second.next.new"]);
            Assert.False(Write("newest", "newest", "newest"));
            session.TakeErrors();
        }
        Directory.Delete(_folder["folder/second"]);

        // The start completes the save now that the way is free. The single save of "newer" counts
        // for the first file, and "newest" has left no trace.
        using (Headless.Start(dataFolder: _folder.Path))
            Assert.Equal("newer new new", $"{Files.ReadText("first")} {Files.ReadText("folder/second")} {Files.ReadText("folder/third")}");
        Assert.False(File.Exists(_folder["saving.txt"]));
    }

    [Fact]
    public void Newer_files_from_another_version_are_kept()
    {
        using (var session = Headless.Start(dataFolder: _folder.Path))
        {
            Directory.CreateDirectory(_folder["folder/second"]);
            Write("new", "new");
            session.TakeErrors();
        }
        Directory.Delete(_folder["folder/second"]);
        // Both files change while no session is open, so the start must see that they are no
        // longer what the unfinished save left, and keep them.
        _folder.Write("first", "newer");
        _folder.Write("folder/second", "newer");

        using (Headless.Start(dataFolder: _folder.Path))
            Assert.Equal("newer newer", $"{Files.ReadText("first")} {Files.ReadText("folder/second")}");
    }

    [Theory]
    [InlineData("digest\nend")]
    [InlineData("digest fi\0rst\nend")]
    public void A_damaged_list_stops_no_start(string list)
    {
        _folder.Write("saving.txt", list);
        using (Headless.Start(dataFolder: _folder.Path))
            Assert.False(File.Exists(_folder["saving.txt"]));
    }

    [Fact]
    public void A_full_disk_changes_none_of_the_files()
    {
        using var session = Headless.Start(dataFolder: _folder.Path);
        Write("old", "old");
        // Only the second file's new contents can't be written. The first must stay old as well,
        // so contents are written for the whole set before anything is replaced.
        Directory.CreateDirectory(_folder["folder/second.new"]);

        Assert.False(Write("new", "new"));
        Assert.Equal("old old", $"{Files.ReadText("first")} {Files.ReadText("folder/second")}");
        Assert.Single(session.TakeErrors());
    }

    /// <summary>
    /// Zip stops at the shorter side: one text saves only "first", two leave out "folder/third".
    /// </summary>
    private static bool Write(params string[] texts) => Files.Write(new[] { "first", "folder/second", "folder/third" }.Zip(texts)
        .ToDictionary(static pair => pair.First, static pair => Encoding.UTF8.GetBytes(pair.Second)));
}
