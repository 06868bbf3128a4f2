/*
 * Checks when Prefs reach the disk: about a second after a change, on quitting, and again later if
 * writing failed. Sessions follow one another on the same folder, so a value found in a later one
 * must have come from the file.
 */
using Diorama.Storage;
using Testing;

namespace Diorama.Tests.Storage;

public sealed class PrefsTests : IDisposable
{
    private readonly TestFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void Changes_are_kept_after_a_second_and_on_quitting()
    {
        Run(() =>
        {
            Prefs.Set("name", "Ünal \"7\"\n");
            Prefs.Set("volume", 0.1f);
            App.Advance(1.1);
            // The session ends right after this without App.Quit, so the change is not saved and
            // the next session gets its default, 5.
            Prefs.Set("lost", 1);
        });
        Run(() =>
        {
            Assert.Equal("Ünal \"7\"\n", Prefs.Get("name", ""));
            Assert.Equal(0.1f, Prefs.Get("volume", 1f));
            Assert.Equal(5, Prefs.Get("lost", 5));
            App.Quitting += () => Prefs.Set("visits", 2);
            App.Quit();
            App.Step();
        });
        Run(() => Assert.Equal(2, Prefs.Get("visits", 0)));
    }

    [Fact]
    public void A_change_that_could_not_be_written_is_written_later()
    {
        using (var session = Headless.Start(dataFolder: _folder.Path))
        {
            // A folder in its place makes writing the file fail.
            Directory.CreateDirectory(_folder["prefs.json/full"]);
            Prefs.Set("volume", 0.1f);
            App.Advance(1.1);
            Assert.NotEmpty(session.TakeErrors());

            Directory.Delete(_folder["prefs.json"], recursive: true);
            // Leaves 35 seconds in steps of 0.1 for another attempt, without a new call of Set.
            App.Advance(35, 0.1);
        }
        Run(() => Assert.Equal(0.1f, Prefs.Get("volume", 1f)));
    }

    private void Run(Action action)
    {
        using var session = Headless.Start(dataFolder: _folder.Path);
        action();
    }
}
