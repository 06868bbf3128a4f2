using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis;
using Ternalis.Desktop;
using Workshop.Shots;

namespace Workshop.Tours;

/// <summary>Walks through the game and shoots every screen on the way.</summary>
internal static class TourCommand
{
    private const string Usage = "tour <folder> [--lang EN] [--size 1080x1920]";

    public static void Run(string[] args)
    {
        if (ShotOptions.Parse(args, leastSubjects: 0) is not { } options)
        {
            Console.Error.WriteLine(Usage);
            Environment.ExitCode = 2;
            return;
        }

        Directory.CreateDirectory(options.Target);
        var data = Directory.CreateTempSubdirectory("tour-");
        using (App.Start(new AppOptions { Name = "Ternalis", DataFolder = data.FullName, Seed = 1 }, () => Begin(options.Languages[0])))
        {
            Log.ShowInfo = false;
            Pilot.Resize(options.Sizes[0].Width, options.Sizes[0].Height);
            new Tour(Path.GetFullPath(options.Target)).Walk();
        }
        data.Delete(recursive: true);
    }

    private static void Begin(ELangType language)
    {
        StartLanguage.Choose(language);
        DesktopServices.Start();
        MineGameMain.Boot();
    }
}
