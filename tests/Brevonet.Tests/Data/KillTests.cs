/*
 * Checks that saved data survive a kill, by running SaveForever in a second process and killing it
 * five times over the same folder. The child first reports what it found, then prints a line after
 * each round of saving. The test takes the last complete line as the least that must be there at
 * the next start. Both ways of saving are covered, the model's file and UserDataPrefs.
 */
using System.Text;
using Diorama;
using Testing;

namespace Brevonet.Tests.Data;

public sealed class KillTests : IDisposable
{
    private readonly TestFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void A_killed_process_loses_nothing_that_was_saved()
    {
        using var game = new TestGame(); // deciphers the files
        var saved = 0;
        for (var kill = 0; kill < 5; kill++)
        {
            using var program = new SecondProcess(SaveForever, _folder.Path);
            var found = program.Output.ReadLine()!.Split(' ');
            Assert.Equal("found", found[0]);
            // A kill can fall after a save but before its line is printed, so one more than the
            // last reported number is fine too. After "saved 12" the next process may find 12 or
            // 13, and the model and the prefs may differ.
            Assert.All(found[1..], value => Assert.InRange(int.Parse(value), saved, saved + 1));

            // Waits until the first round has been saved, so that the file exists when the loop
            // below starts to read it.
            var first = program.Output.ReadLine();
            // A kill would leave the file as it is at that moment, so it must be whole whenever it is read.
            while (program.IsRunning && LevelInFile() < saved + 10)
            {
            }
            program.Kill();
            // The last piece is dropped because it is either empty or a line the kill cut off:
            // "saved 11\nsaved 12\nsav" ends at "saved 12".
            var whole = $"{first}\n{program.Output.ReadToEnd()}".Split('\n')[..^1];
            saved = int.Parse(whole[^1].Split(' ')[1]);
        }

        Assert.Empty(Directory.GetFiles(_folder.Path, "*.damaged-*", SearchOption.AllDirectories));
    }

    private int LevelInFile() => ProgressModel.LevelIn(Encoding.UTF8.GetString(XXTEAHelper.Decrypt(_folder.Read("LocalFile/game/ProgressModel.txt"), AppSetting.CipherKeys.Data)));

    private static void SaveForever(string folder)
    {
        using var session = Headless.Start(dataFolder: folder);
        App.Step();
        Log.ShowInfo = false;
        AppSetting.MineGameName = "game";
        UserDataPrefs.OnInit();
        var progress = DataManagerPool.Instance.AddModel(new ProgressModel(), callInit: true);
        System.Console.WriteLine($"found {progress.Level} {UserDataPrefs.GetInt("level")}");

        while (true)
        {
            // The line is printed only after both saves, so a number the parent has read is on the
            // disk.
            progress.Level++;
            UserDataPrefs.SetInt("level", progress.Level);
            DataManagerPool.Instance.SaveData();
            UserDataPrefs.OnSave();
            System.Console.WriteLine($"saved {progress.Level}");
        }
    }

    // A number with a lot of extra data, so that saving takes a while.
    private sealed class ProgressModel : DataManagerBase
    {
        private static readonly string Ballast = new('x', 200_000);

        public int Level { get; set; }

        /// <summary>
        /// An empty text counts as level 0, otherwise the number before the first space is the
        /// level.
        /// </summary>
        public static int LevelIn(string text) => text.Length > 0 ? int.Parse(text.Split(' ')[0]) : 0;

        public override void OnInit() => Level = LevelIn(ReadLocalData());

        public override void OnSave() => SaveLocalData($"{Level} {Ballast}");

        public override void OnRelease() { }
    }
}
