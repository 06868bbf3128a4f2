/*
 * Collects the game's window classes by reflection and opens one with sample data. Open prefers a
 * sample for the present scene and changes the scene only if just the other one has a sample. It
 * then runs the sample, opens the window through the manager for its base class and waits for it.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using Ternalis;

namespace CommonGameModule.Debugger;

/// <summary>All windows of the game, each with something to show.</summary>
public static class SampleWindows
{
    /// <summary>
    /// Built on first use and then kept. Ordinal order doesn't depend on the device's language.
    /// </summary>
    private static readonly Lazy<Type[]> Classes = new(static () =>
    [
        .. new[] { typeof(BaseUI).Assembly, typeof(SampleWindows).Assembly }
            .SelectMany(static library => library.GetTypes())
            .Where(static type => !type.IsAbstract && (type.IsSubclassOf(typeof(BaseUI)) || type.IsSubclassOf(typeof(FBaseUI))))
            .OrderBy(static type => type.Name, StringComparer.Ordinal),
    ]);

    private static readonly Lazy<List<WindowSamples>> Subjects = new(static () => Ternalis.Subjects.CreateAll<WindowSamples>());

    public static IReadOnlyList<Type> All => Classes.Value;

    public static bool HasSample(Type window) => Find(window, SceneState.Main) is not null || Find(window, SceneState.Game) is not null;

    /// <summary>Goes home or to the board first, if the window belongs there.</summary>
    /// <returns>Once it can be used; false when it has closed again by itself.</returns>
    public static async Task<bool> Open(Type window)
    {
        var here = GameControl.I.SceneState;
        var elsewhere = here == SceneState.Main ? SceneState.Game : SceneState.Main;
        var sample = Find(window, here);
        if (sample is null && Find(window, elsewhere) is { } other)
        {
            sample = other;
            await GoTo(elsewhere);
        }
        // Runs after the change of scene, so that the sample acts on the scene it belongs to.
        sample?.Open?.Invoke();
        if (window.IsSubclassOf(typeof(FBaseUI)))
        {
            var packaged = FUIManager.Instance.Open((FBaseUI)Activator.CreateInstance(window)!);
            await Wait.Until(() => packaged.IsLoaded, time: TimeKind.Always);
            // For packaged windows, loaded counts as usable; they aren't asked whether they are
            // closing.
            return true;
        }
        var opened = GameFrameEntry.GetModule<UIModule>().Open(window.Namespace!, window.Name)!;
        await opened.Await();
        return !opened.IsClosing;
    }

    private static async Task GoTo(SceneState scene)
    {
        if (scene == SceneState.Game)
        {
            GameControl.I.StartGame();
            // Starting a game doesn't mean it is being played yet, so the sample has to wait for
            // that state.
            await Wait.Until(static () => GameControl.I.GameState == GameState.Gaming, time: TimeKind.Always);
        }
        else
        {
            GameControl.I.GoBackHomeUI(false);
            await Wait.Until(static () => GameControl.I.GetGameState() == nameof(GamePrepareState), time: TimeKind.Always);
        }
    }

    /// <summary>
    /// The last match wins, so a later subject's sample replaces an earlier one. Only the class
    /// name is compared, without the namespace.
    /// </summary>
    private static WindowSample? Find(Type window, SceneState scene) =>
        Subjects.Value.SelectMany(subject => scene == SceneState.Main ? subject.AtHome : subject.InLevel).LastOrDefault(sample => sample.Window == window.Name);
}
