/*
 * Provides the "models" command, which draws overviews of the game's assets into a folder. Run
 * opens one drawing session, lists the assets with In, and passes them to ContactSheet for models
 * and icons and to EffectSheet for effects. ShowModel and ShowIcon fill a single cell of a contact
 * sheet.
 */
using System.CommandLine;
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Storage;
using Diorama.Ui;

namespace Workshop.Sheets;

internal static class ModelsCommand
{
    private static readonly Rgba Floor = Rgba.Hex("#B9B1EC"), Room = Rgba.Hex("#9C8CE6");

    public static Command Create()
    {
        // The folder may be left out; the pictures then go to "sheets".
        var folder = new Argument<string>("folder") { DefaultValueFactory = _ => "sheets" };
        var command = new Command("models", "Draws overviews of all models, icons and effects.") { folder };
        command.SetAction(wish => Run(wish.GetRequiredValue(folder)));
        return command;
    }

    private static void Run(string folder)
    {
        // The session has to stay open until the last sheet is written. Its size leaves room for
        // the contact sheets' grid of 1056 x 1896.
        using var session = new DrawnSession((1080, 1920), static () => { });
        ContactSheet.Write("models", folder, [.. In("prefabs").Where(IsModel)], Floor, ShowModel);
        ContactSheet.Write("icons", folder, In("uiatlas"), Room, ShowIcon);
        EffectSheet.Write(Path.Combine(folder, "effects.png"), In("effect"), Room);
    }

    // The others belong to the interface.
    private static bool IsModel(string path) => !path.StartsWith("prefabs/fly/", StringComparison.Ordinal) && !path.StartsWith("prefabs/effect/", StringComparison.Ordinal);

    // The assets of a folder and its direct subfolders.
    private static IReadOnlyList<string> In(string folder) =>
        [.. Assets.List(folder), .. Directory.GetDirectories(Path.Combine(Folders.Content, folder)).Order().SelectMany(inner => Assets.List($"{folder}/{Path.GetFileName(inner)}"))];

    /// <summary>
    /// Turns the model, so that it is seen at an angle and not straight from the front.
    /// </summary>
    private static void ShowModel(string path, UiNode cell)
    {
        var box = new ModelBox("model", cell) { Pose = new Vector3(-20, 150, 0) };
        box.Stretch();
        box.Show(Assets.Now<Template>(path));
    }

    private static void ShowIcon(string path, UiNode cell)
    {
        var picture = new Picture("icon", cell) { Sprite = Assets.Now<Sprite>(path), KeepShape = true };
        picture.Stretch();
    }
}
