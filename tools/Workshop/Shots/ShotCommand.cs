using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.Desktop;

namespace Workshop.Shots;

/// <summary>Draws layouts or windows into pictures.</summary>
internal static class ShotCommand
{
    private const string Usage = "shot <layout or window>… <picture.png or folder> [--lang EN] [--size 1080x1920] [--set State=page] [--show Template]";

    /// <summary>Seconds for animations to come to rest.</summary>
    private const float Patience = 1;

    public static void Run(string[] args)
    {
        if (ShotOptions.Parse(args) is not { } options)
        {
            Console.Error.WriteLine(Usage);
            Environment.ExitCode = 2;
            return;
        }
        if (VirtualScreen.IsNeeded)
        {
            VirtualScreen.RunAgain(["shot", .. args]);
            return;
        }

        var data = Directory.CreateTempSubdirectory("shot-");
        using (App.Start(new AppOptions { Name = "workshop", DataFolder = data.FullName }, () => { }))
        {
            Log.ShowInfo = false;
            Pilot.Resize(options.Width, options.Height);
            if (options.Subjects.All(IsLayout))
                ShowRoom(options.Language);
            else
                StartGame(options.Language);
            foreach (var subject in options.Subjects)
                Shoot(subject, options);
        }
        data.Delete(recursive: true);
    }

    private static bool IsLayout(string subject) => subject.Contains('/');

    private static void ShowRoom(ELangType language)
    {
        FrameworkStart.Run(language);
        new Picture("room") { Panel = "plain", Color = Rgba.Hex("#6E59CC") }.Stretch();
    }

    /// <summary>Windows need the game around them.</summary>
    private static void StartGame(ELangType language)
    {
        DesktopServices.Start();
        MineGameMain.Boot();
        App.AdvanceUntil(() => MineGameMain.EnterGame);
        App.Advance(Patience, frame: 0.1);
        GameFrameEntry.GetModule<LangModule>().LangType = language;
    }

    private static void Shoot(string subject, ShotOptions options)
    {
        var shown = IsLayout(subject) ? ShowLayout(subject) : OpenWindow(subject);
        if (shown is null || !Draw(shown, options, options.FileFor(subject)))
        {
            Console.Error.WriteLine($"'{subject}' could not be drawn.");
            Environment.ExitCode = 1;
        }
        shown?.Destroy();
    }

    private static UiNode? ShowLayout(string path) => Assets.Now<Template>(path)?.Create(UiRoot.Of(UiLayer.UIPopup)) as UiNode;

    private static UiNode? OpenWindow(string name)
    {
        var type = WindowClasses.All.FirstOrDefault(type => type.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        var window = type is null ? null : GameFrameEntry.GetModule<UIModule>().Open(type.Namespace!, type.Name);
        if (window?.Await() is not { } opening)
            return null;
        App.AdvanceUntil(() => opening.IsCompleted);
        return window.IsClosing ? null : window.sceneObject;
    }

    private static bool Draw(UiNode shown, ShotOptions options, string file)
    {
        foreach (var (state, page) in options.Pages)
            if (shown.State(state) is { } pages)
                pages.Page = page;
        foreach (var template in options.Templates)
            shown.Named<UiNode>(template)?.Duplicate();
        // What no code has filled shows its template a few times.
        foreach (var list in shown.All<RowList>())
            if (list.Count == 0)
                list.Count = 6;
        App.Advance(Patience, frame: 0.1);
        return Photo.Take(file);
    }
}
