using System.Diagnostics;

namespace Brevonet.Tests.Data;

public sealed class KillTests : IDisposable
{
    private const int Kills = 20;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("killed-");

    /// <summary>The program saves all the time, so most kills interrupt a write.</summary>
    [Fact]
    public void A_killed_process_loses_nothing_that_was_saved()
    {
        var chance = new Random(1);
        var saved = 0;
        for (var i = 0; i < Kills; i++)
        {
            using var program = Start();
            var found = program.StandardOutput.ReadLine()!.Split(' ');
            Assert.Equal("found", found[0]);
            Assert.All(found[1..], value => Assert.InRange(int.Parse(value), saved, saved + 1));

            var first = program.StandardOutput.ReadLine();
            Thread.Sleep(chance.Next(40));
            program.Kill();
            var whole = $"{first}\n{program.StandardOutput.ReadToEnd()}".Split('\n')[..^1];
            program.WaitForExit();
            saved = int.Parse(whole[^1].Split(' ')[1]);
        }

        Assert.Empty(_folder.GetFiles("*.damaged-*", SearchOption.AllDirectories));
    }

    public void Dispose() => _folder.Delete(recursive: true);

    private Process Start() => Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Saver.dll"), _folder.FullName])
    {
        RedirectStandardOutput = true,
    })!;
}
