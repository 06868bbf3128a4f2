using Brevonet;
using Diorama;
using Diorama.Motion;
using Ternalis;

namespace CommonGameModule.Debugger;

/// <summary>All windows of the game, each with something to show.</summary>
public static class SampleWindows
{
    private static readonly Lazy<Type[]> Classes = new(static () =>
    [
        .. new[] { typeof(BaseUI).Assembly, typeof(SampleWindows).Assembly }
            .SelectMany(static library => library.GetTypes())
            .Where(static type => !type.IsAbstract && (type.IsSubclassOf(typeof(BaseUI)) || type.IsSubclassOf(typeof(FBaseUI))))
            .OrderBy(static type => type.Name, StringComparer.Ordinal),
    ]);

    private static readonly Lazy<List<WindowSamples>> Subjects = new(static () => Ternalis.Subjects.CreateAll<WindowSamples>());

    public static IReadOnlyList<Type> All => Classes.Value;

    public static bool HasSample(Type window) => Find(static subject => subject.AtHome, window) is not null || Find(static subject => subject.InLevel, window) is not null;

    /// <summary>Windows of the board start a level first, if need be.</summary>
    /// <returns>Once it can be used; false when it has closed again by itself.</returns>
    public static async Task<bool> Open(Type window)
    {
        var sample = Find(static subject => subject.AtHome, window);
        if (sample is null && Find(static subject => subject.InLevel, window) is { } ofLevel)
        {
            sample = ofLevel;
            if (GameControl.I.SceneState != SceneState.Game)
                GameControl.I.StartGame();
            await Wait.Until(static () => GameControl.I.GameState == GameState.Gaming);
        }
        sample?.Open?.Invoke();
        if (window.IsSubclassOf(typeof(FBaseUI)))
        {
            var packaged = FUIManager.Instance.Open((FBaseUI)Activator.CreateInstance(window)!);
            await Wait.Until(() => packaged.IsLoaded, time: TimeKind.Always);
            return true;
        }
        var opened = GameFrameEntry.GetModule<UIModule>().Open(window.Namespace!, window.Name)!;
        await opened.Await();
        return !opened.IsClosing;
    }

    private static WindowSample? Find(Func<WindowSamples, IReadOnlyList<WindowSample>> place, Type window) =>
        Subjects.Value.SelectMany(place).LastOrDefault(sample => sample.Window == window.Name);
}
