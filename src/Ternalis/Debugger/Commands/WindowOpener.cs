/*
 * Lists the window classes and finds, opens and closes them. FUIManager handles windows based on
 * FBaseUI by resource name, and Windows handles the rest by class name, so most steps branch on
 * the base class. Open changes the scene if only the other one has a sample, prepares the sample
 * and then shows the window. Play screens are reached by starting their level instead.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

/// <summary>Opens any window of the game with sample data.</summary>
public static class WindowOpener
{
    private static readonly Lazy<Type[]> Classes = new(static () =>
    [
        .. new[] { typeof(BaseUI).Assembly, typeof(WindowOpener).Assembly }
            .SelectMany(static library => library.GetTypes())
            .Where(static type => !type.IsAbstract && (type.IsSubclassOf(typeof(BaseUI)) || type.IsSubclassOf(typeof(FBaseUI))))
            .OrderBy(static type => type.Name, StringComparer.Ordinal),
    ]);

    private static readonly Lazy<List<SubjectSamples>> Subjects = new(static () => Ternalis.Subjects.CreateAll<SubjectSamples>());

    public static IReadOnlyList<Type> All => Classes.Value;

    // With the namespace if two windows share a name.
    public static string NameOf(Type window) =>
        All.Count(other => other.Name == window.Name) > 1 ? $"{window.Namespace!.Split('.')[^1]}.{window.Name}" : window.Name;

    public static UiNode? Find(Type window) // null if the window isn't open
    {
        // Only an instance knows its resName, so a view is created just to ask for it. A window
        // still loading counts as not open.
        if (window.IsSubclassOf(typeof(FBaseUI)))
            return FUIManager.Instance.Find(Create(window).resName) is { IsLoaded: true } packaged ? packaged.sceneObject : null;
        // The name may belong to a class in another namespace, so the type is compared too. A
        // window still opening gives null.
        return Windows.GetUI(window.Name) is { } opened && opened.GetType() == window && opened.Await().IsCompleted ? opened.sceneObject : null;
    }

    public static void Close(Type window)
    {
        if (window.IsSubclassOf(typeof(FBaseUI)))
            FUIManager.Instance.CloseUIByResName(Create(window).resName);
        else
            Windows.CloseForName(window.Name);
    }

    // Goes home or starts a level first if the window needs it. Play screens open with their level.
    public static async Task Open(Type window)
    {
        // These two take no sample and return once the level is being played.
        if (window == typeof(GamePlayUI) || window == typeof(RingPlayUI))
        {
            await Play(window == typeof(RingPlayUI) ? GloabalDesc.RingSceneName : GloabalDesc.MatchSceneName);
            return;
        }
        var here = GameControl.I.SceneState;
        var elsewhere = here == SceneState.Main ? SceneState.Game : SceneState.Main;
        // The present scene comes first, which spares a change of scene if both have a sample.
        var sample = Find(window, here);
        if (sample is null && Find(window, elsewhere) is { } other)
        {
            sample = other;
            await GoTo(elsewhere);
        }
        // Comes after the change of scene and is awaited, so that Open finds the preparations
        // done.
        if (sample?.Prepare is { } prepare)
            await prepare();
        sample?.Open?.Invoke();
        if (window.IsSubclassOf(typeof(FBaseUI)))
        {
            var view = Create(window);
            // Showing it again would remove the sample data.
            if (FUIManager.Instance.Find(view.resName) is null)
                FUIManager.Instance.Open(view);
        }
        else
        {
            Windows.Open(window.Namespace!, window.Name);
        }
    }

    /// <summary>
    /// Creates the view without showing it. The class needs a public constructor without
    /// parameters, or this throws.
    /// </summary>
    private static FBaseUI Create(Type packaged) => (FBaseUI)Activator.CreateInstance(packaged)!;

    /// <summary>
    /// Calls Play and is called by it, but without a loop: Play only asks for Main, and that branch
    /// doesn't call Play.
    /// </summary>
    private static async Task GoTo(SceneState scene)
    {
        if (scene == SceneState.Game)
        {
            await Play(GloabalDesc.MatchSceneName);
        }
        else
        {
            GameControl.I.GoBackHomeUI(false);
            await Wait.Until(static () => GameControl.I.GetGameState() == nameof(GamePrepareState), time: TimeKind.Always);
        }
    }

    private static async Task Play(string scene)
    {
        // A running level is left first; its state may already be Gaming, which would end the wait
        // below at once.
        if (GameControl.I.SceneState == SceneState.Game)
            await GoTo(SceneState.Main);
        // Chosen before the start, so that the ring scene begins with ring level 1.
        if (scene == GloabalDesc.RingSceneName)
            TestCommands.OpenRingLevel(1);
        GameControl.I.StartGame(scene);
        await Wait.Until(static () => GameControl.I.GameState == GameState.Gaming, time: TimeKind.Always);
    }

    /// <summary>
    /// The last match wins, so a later subject's sample replaces an earlier one. Windows that share
    /// a class name share their samples, whatever their namespace.
    /// </summary>
    private static WindowSample? Find(Type window, SceneState scene) =>
        Subjects.Value.SelectMany(subject => scene == SceneState.Main ? subject.AtHome : subject.InLevel).LastOrDefault(sample => sample.Window == window.Name);
}
