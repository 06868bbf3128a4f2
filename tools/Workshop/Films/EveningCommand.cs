/*
 * Starts a drawn session at the wished level, lets a Newcomer play, and saves pictures as the game
 * goes on. Newcomer gets Shoot as a callback, and Shoot itself decides by the clock whether a
 * picture is due. Only the first of the sizes and languages in the options is used.
 */
using System.CommandLine;
using System.Globalization;
using Diorama;
using Workshop.Play;
using Workshop.Shots;

namespace Workshop.Films;

internal static class EveningCommand
{
    private const double Frame = 0.1;

    public static Command Create()
    {
        var folder = new Argument<string>("folder");
        var seconds = new Option<double>("--seconds") { DefaultValueFactory = _ => 180, Description = "Length in game time, from the start of the first level." };
        var step = new Option<double>("--step") { DefaultValueFactory = _ => 3, Description = "Seconds between two pictures." };
        var level = new Option<int>("--level") { DefaultValueFactory = _ => 1, Description = "The first level." };
        var command = new Command("evening", "Plays a new player's first levels and takes pictures at regular intervals.") { folder, seconds, step, level };
        var looks = new ShotLooks(command);
        command.SetAction(wish => Run(looks.Read(wish, [wish.GetRequiredValue(folder)]), wish.GetValue(seconds), wish.GetValue(step), wish.GetValue(level)));
        return command;
    }

    private static void Run(ShotOptions options, double seconds, double step, int level)
    {
        Directory.CreateDirectory(options.Target);
        using var session = new DrawnSession(options.Sizes[0], () => DesktopStart.Run(options.Languages[0]));
        LevelGame.GoTo(level);
        // With next at 0, the first call takes a picture at once.
        var (next, count) = (0.0, 0);
        new Newcomer(Frame, Shoot).Play(Clock.Now + seconds);

        void Shoot()
        {
            if (Clock.AlwaysNow < next)
                return;
            // Counts from this picture and not from the planned time, so the gap is never shorter
            // than the step.
            next = Clock.AlwaysNow + step;
            // The counter keeps the names apart when two pictures fall into the same rounded
            // second, as with a step of 0.3.
            Photo.Take(Path.Combine(options.Target, string.Create(CultureInfo.InvariantCulture, $"{count++:000}-{Clock.AlwaysNow:000}.png")), hasSides: true);
        }
    }
}
