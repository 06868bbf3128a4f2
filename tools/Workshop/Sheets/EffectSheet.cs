/*
 * Draws all effects into one picture, with a row for each effect and a column for each moment.
 * Write starts the columns one after another and lets time pass between them, so a single photo at
 * the end catches every column at its own age.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Workshop.Sheets;

/// <summary>Shows each effect in a row, at several times after its start.</summary>
internal static class EffectSheet
{
    private const float Shrinking = 0.4f;

    private static readonly Vector2 Cell = new(176, 300);

    private static readonly float[] Seconds = [0.05f, 0.12f, 0.22f, 0.36f, 0.55f, 0.8f];

    public static void Write(string file, IReadOnlyList<string> paths, Rgba ground)
    {
        var sheet = new Picture("sheet", UiRoot.Of(UiLayer.UIWindow)) { Panel = "plain", Color = ground };
        sheet.Stretch();
        // The last column starts first, so that one picture shows all times.
        for (var column = Seconds.Length - 1; column >= 0; column--)
        {
            for (var row = 0; row < paths.Count; row++)
                Play(paths[row], sheet, new Vector2(column - (Seconds.Length - 1) / 2f, (paths.Count - 1) / 2f - row) * Cell);
            // Advances by the gap to the next earlier time: 0.25 after the last column, then 0.19,
            // and 0.05 at the end. The gaps add up to 0.8 for the last column, which works only
            // while Seconds ascends.
            App.Advance(Seconds[column] - (column > 0 ? Seconds[column - 1] : 0), frame: 0.01);
        }
        Console.WriteLine(Photo.Take(file) ? file : $"{file} could not be written.");
        sheet.Destroy();
    }

    private static void Play(string path, UiNode sheet, Vector2 place)
    {
        // The cell is laid out at 420 x 730 and scaled by 0.4 to 168 x 292, so effects keep their
        // proportions but are cut off at the cell's edge.
        var cell = new UiNode("cell", sheet) { Size = (Cell - new Vector2(8)) / Shrinking, Spot = place, LocalScale = new Vector3(Shrinking), Clip = true };
        Assets.Now<Template>(path)?.Create(cell);
    }
}
