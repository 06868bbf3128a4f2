/*
 * Defines the tour command and runs it: the folder argument and the look options become
 * ShotOptions, and a Tour then walks through the game inside a drawn session. Only the first size
 * and the first language are used.
 */
using System.CommandLine;
using Diorama.Storage;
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
        // The settings are written before DesktopStart.Run, so they are there when the game
        // starts.
        using var session = new DrawnSession(options.Sizes[0], () =>
        {
            // Short breaks between levels are off by default.
            Files.Write("Services/settings.json", """{"Interstitials":true}""");
            DesktopStart.Run(options.Languages[0]);
        });
        new Tour(Path.GetFullPath(options.Target)).Walk();
    }
}
