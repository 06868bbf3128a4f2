using System.Globalization;
using Diorama;
using Diorama.Drawing;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play;

/// <summary><c>boards N… folder</c>: shoots levels as they lie before the first tap.</summary>
internal static class BoardsCommand
{
    private const int Width = 1080, Height = 1920;

    /// <summary>Long frames, for each is drawn.</summary>
    private const double Frame = 0.1;

    private const double FallTime = 3;

    public static void Run(string[] args)
    {
        if (args.Length < 2)
        {
            Console.Error.WriteLine("boards <level>… <folder>");
            Environment.ExitCode = 2;
            return;
        }

        var folder = Path.GetFullPath(args[^1]);
        Directory.CreateDirectory(folder);
        var data = Directory.CreateTempSubdirectory("boards-");
        using (App.Start(new AppOptions { Name = "boards", DataFolder = data.FullName, Seed = 1 }, MineGameMain.Boot))
        {
            Log.ShowInfo = false;
            Pilot.Resize(Width, Height);
            Quality.Level = QualityLevel.Low;
            foreach (var level in args[..^1].Select(arg => int.Parse(arg, CultureInfo.InvariantCulture)))
            {
                if (!LevelGame.GoTo(level))
                    throw new TimeoutException($"Level {level} does not begin.");
                App.Advance(FallTime, Frame);
                Photo.Take(Path.Combine(folder, $"{level:000}.png"));
            }
        }
        data.Delete(recursive: true);
    }
}
