/*
 * Saves one picture per requested level, all from a single drawn session. For each level Run waits
 * until play begins, moves the pointer away, lets the objects fall and takes the photo.
 */
using System.CommandLine;
using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play;

internal static class BoardsCommand
{
    // Long frames, since each one is drawn.
    private const double Frame = 0.1;

    /// <summary>
    /// Gives the objects time to come down before the picture: 30 frames of 0.1 seconds.
    /// </summary>
    private const double FallTime = 3;

    public static Command Create()
    {
        var levels = new Argument<int[]>("levels") { Arity = ArgumentArity.OneOrMore };
        var folder = new Option<string>("--to") { DefaultValueFactory = _ => "boards" };
        var command = new Command("boards", "Takes pictures of levels before the first tap.") { levels, folder };
        command.SetAction(wish => Run(wish.GetRequiredValue(levels), Path.GetFullPath(wish.GetRequiredValue(folder))));
        return command;
    }

    private static void Run(int[] levels, string folder)
    {
        Directory.CreateDirectory(folder);
        using var session = new DrawnSession((1080, 1920), MineGameMain.Boot);
        // Only the photo needs high quality. Photo.Take raises it for the shot and then returns to
        // this level, so the frames of the fall stay cheap.
        Quality.Level = QualityLevel.Low;
        foreach (var level in levels)
        {
            // A level that fails ends the command, but the pictures taken before it remain.
            if (!LevelGame.GoTo(level))
                throw new TimeoutException($"Level {level} does not begin.");
            Pilot.MoveTo(Vector2.Zero); // a toy below the mouse would have an outline
            App.Advance(FallTime, Frame);
            // Level 7 becomes 007.png, and an existing picture of that name is the one replaced.
            Photo.Take(Path.Combine(folder, $"{level:000}.png"));
        }
    }
}
