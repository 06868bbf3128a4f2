using System.CommandLine;
using Diorama;
using Diorama.Tools;
using Workshop.Shots;

namespace Workshop.Tours;

internal static class TourCommand
{
    public static Command Create()
    {
        var folder = new Argument<string>("folder");
        var command = new Command("tour", "Walks through the game and takes a picture of every screen.") { folder };
        var looks = new ShotLooks(command);
        command.SetAction(wish => Run(looks.Read(wish, [wish.GetRequiredValue(folder)])));
        return command;
    }

    private static void Run(ShotOptions options)
    {
        Directory.CreateDirectory(options.Target);
        var data = Directory.CreateTempSubdirectory("tour-");
        // Short breaks between levels are off by default.
        File.WriteAllText(Path.Combine(data.CreateSubdirectory("Services").FullName, "settings.json"), """{"Interstitials":true}""");
        using (App.Start(new AppOptions { Name = "Ternalis", DataFolder = data.FullName, Seed = 1 }, () => DesktopStart.Run(options.Languages[0])))
        {
            Log.ShowInfo = false;
            Pilot.Resize(options.Sizes[0].Width, options.Sizes[0].Height);
            new Tour(Path.GetFullPath(options.Target)).Walk();
        }
        data.Delete(recursive: true);
    }
}
