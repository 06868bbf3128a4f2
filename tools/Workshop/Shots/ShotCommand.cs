/*
 * Provides the "shot" command, which saves pictures of layouts or windows. Run opens a session and
 * either shows a plain room, if all subjects are layouts, or starts the whole game. It then turns
 * the subjects into stops with sample data and puts them in an order that the game can follow. For
 * each stop and language, Shoot opens the subject, draws it in every size and closes it again.
 */
using System.CommandLine;
using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using Workshop.Tours;

namespace Workshop.Shots;

internal static class ShotCommand
{
    // Seconds until animations have finished.
    private const float Patience = 1;

    /// <summary>
    /// Close leaves these windows open.
    /// </summary>
    private static readonly string[] Staying = [nameof(MainMenuUI), nameof(TagUI), nameof(GamePlayUI), nameof(Game3DPlayUI), nameof(RingPlayUI)];

    public static Command Create()
    {
        // At least two values, because the last one is the target and not a subject.
        var subjects = new Argument<string[]>("subjects") { Arity = new ArgumentArity(2, 1000), Description = "Layouts (ui/…) or windows (GameReadyUI), and last the picture or the folder to write." };
        var command = new Command("shot", "Draws layouts or windows, with sample data.") { subjects };
        var looks = new ShotLooks(command, hasVariants: true);
        command.SetAction(wish => Run(looks.Read(wish, wish.GetRequiredValue(subjects))));
        return command;
    }

    private static void Run(ShotOptions options)
    {
        using var session = new DrawnSession(options.Sizes[0], static () => { });
        // A single window among the subjects is enough to need the game; layouts can be drawn in
        // it as well.
        if (options.Subjects.All(IsLayout))
            ShowRoom(options.Languages[0]);
        else
            StartGame();
        // False sorts before true: windows at home come first, then those in a level, and the ring
        // level last. Thus the game enters a level once and needn't return home for a window.
        // Equal subjects keep the order of the command line.
        foreach (var (name, stop) in options.Subjects.SelectMany(FindStops).OrderBy(subject => IsOfRings(subject.Stop)).ThenBy(subject => IsOfLevel(subject.Stop)))
            Shoot(name, stop, options);
    }

    private static bool IsLayout(string subject) => subject.Contains('/');

    private static bool IsOfLevel(WindowSample stop) => Route.InLevel.Contains(stop) || stop.Window == nameof(GamePlayUI);

    private static bool IsOfRings(WindowSample stop) => stop.Window == nameof(RingPlayUI);

    // Windows with several sets of sample data are drawn with each.
    private static IEnumerable<(string Name, WindowSample Stop)> FindStops(string subject)
    {
        // A window without samples still gives one stop, without data. With three samples, the
        // pictures are called by the subject, then with "-2" and "-3".
        WindowSample[] stops = [.. Route.AtHome.Concat(Route.InLevel).Where(stop => stop.Window.Equals(subject, StringComparison.OrdinalIgnoreCase))];
        return stops.Length == 0 ? [(subject, new WindowSample(subject))] : stops.Select((stop, place) => (place == 0 ? subject : $"{subject}-{place + 1}", stop));
    }

    private static void ShowRoom(ELangType language)
    {
        FrameworkStart.Run(language);
        new Picture("room") { Panel = "plain", Color = Rgba.Hex("#6E59CC") }.Stretch();
    }

    // Windows need the running game.
    private static void StartGame()
    {
        DesktopStart.Run();
        // The start leads into a level first, so going home has to wait until that level is being
        // played.
        SampleGame.UntilPlaying();
        SampleGame.GoHome();
    }

    // Saves a picture for each language and size.
    private static void Shoot(string name, WindowSample stop, ShotOptions options)
    {
        // Only the first level window finds the game in the main scene; later ones use the level
        // that already runs.
        if (IsOfLevel(stop) && GameControl.I.SceneState == SceneState.Main)
            SampleGame.StartLevel();
        if (IsOfRings(stop))
        {
            SampleGame.GoHome();
            SampleGame.StartRings();
        }
        // Languages that the game's library lacks are passed over without an error.
        foreach (var language in options.Languages.Where(language => GlobalData.localELangLibrary.Has(language)))
        {
            // Set before opening, so the window is built in this language; that is why it is
            // closed and opened anew for each one.
            Texts.LangType = language;
            var shown = Show(stop);
            // The first size that fails ends the sizes of this language, but other languages and
            // subjects go on. The exit code tells of the failure at the end.
            if (shown is null || !options.Sizes.All(size => Draw(shown, options, size, options.FileFor(name, language, size))))
            {
                Console.Error.WriteLine($"'{name}' could not be drawn.");
                Environment.ExitCode = 1;
            }
            Close(stop, shown);
        }
    }

    /// <summary>
    /// Null if the template is missing or the window doesn't stay open, which Shoot reports as a
    /// failure.
    /// </summary>
    private static UiNode? Show(WindowSample stop) =>
        IsLayout(stop.Window) ? ShowLayout(stop.Window)
        : FindPackaged(stop.Window) is { } packaged ? SampleGame.Open(packaged, stop).sceneObject
        : SampleGame.Open(stop)?.sceneObject;

    private static Type? FindPackaged(string window) => WindowClasses.Packaged.FirstOrDefault(type => type.Name.Equals(window, StringComparison.OrdinalIgnoreCase));

    private static UiNode? ShowLayout(string path) => Assets.Now<Template>(path)?.Create(UiRoot.Of(UiLayer.UIPopup)) as UiNode;

    /// <summary>
    /// Sets the size first, then pages, templates and lists, and waits for animations before it
    /// presses keys. Each key gets its own wait, since it may open something that the next key acts
    /// on.
    /// </summary>
    private static bool Draw(UiNode shown, ShotOptions options, (int Width, int Height) size, string file)
    {
        Pilot.Resize(size.Width, size.Height);
        foreach (var (state, page) in options.Pages)
            if (shown.State(state) is { } pages)
                pages.Page = page;
        foreach (var template in options.Templates)
            shown.Named<UiNode>(template)?.Duplicate();
        // Empty lists show their template a few times.
        foreach (var list in shown.All<RowList>())
            if (list.Count == 0)
                list.Count = 6;
        App.Advance(Patience, frame: 0.1);
        foreach (var key in options.Keys)
        {
            Pilot.Hit(key);
            App.Advance(Patience, frame: 0.1);
        }
        return Photo.Take(file, hasSides: true);
    }

    // Main screens stay open, since other windows need them.
    private static void Close(WindowSample stop, UiNode? shown)
    {
        if (IsLayout(stop.Window))
            shown?.Destroy();
        else if (FindPackaged(stop.Window) is { } packaged)
            WindowOpener.Close(packaged);
        else if (!Staying.Contains(stop.Window))
            Windows.CloseForName(stop.Window);
        App.Advance(Patience, frame: 0.1);
    }
}
