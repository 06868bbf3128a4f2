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
            .Where(static type => type.IsSubclassOf(typeof(BaseUI)) && !type.IsAbstract)
            .OrderBy(static type => type.Name, StringComparer.Ordinal),
    ]);

    private static readonly Lazy<List<WindowSamples>> Subjects = new(static () => Ternalis.Subjects.CreateAll<WindowSamples>());

    public static IReadOnlyList<Type> All => Classes.Value;

    /// <summary>Windows of the board start a level first, if need be.</summary>
    public static async Task Open(Type window)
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
        GameFrameEntry.GetModule<UIModule>().Open(window.Namespace!, window.Name);
    }

    private static WindowSample? Find(Func<WindowSamples, IReadOnlyList<WindowSample>> place, Type window) =>
        Subjects.Value.SelectMany(place).LastOrDefault(sample => sample.Window == window.Name);
}
