/*
 * Finds, reads and taps elements of windows by type and name for the tests. Nearly all of it goes
 * through WaitFor, which runs the game until the window is open and ready, and then through Find,
 * which throws if the name is missing. Reading happens at once, while Tap lets time pass around
 * the tap.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;

namespace Ternalis.Tests.Windows;

/// <summary>Uses windows like a player: an element must be tappable.</summary>
internal static class Screen
{
    private const double Patience = 0.6; // seconds in which windows open and close

    public static void Tap<T>(string name) where T : BaseUI
    {
        var element = Find<UiNode>(WaitFor<T>(), name);
        App.Advance(Patience);
        // An element may be covered or still moving at first, so this waits for it, up to a limit.
        Game.Until(() => Pilot.WhyNotTappable(element) is null, 3);
        Pilot.Tap(element);
        App.Advance(Patience);
    }

    public static T Open<T>() where T : BaseUI, new() => Open(GameFrameEntry.GetModule<UIModule>().Show<T>());

    /// <summary>Waits until the window's opening animation has ended.</summary>
    public static T Open<T>(T window) where T : BaseUI
    {
        App.Advance(1);
        return window;
    }

    public static string Text<T>(string name) where T : BaseUI => Find<Label>(WaitFor<T>(), name).Text;

    public static string Words(string key) => GameFrameEntry.GetModule<LangModule>().Get(key);

    /// <summary>
    /// False means that the element exists but is hidden; an unknown name throws instead.
    /// </summary>
    public static bool Shows<T>(string name) where T : BaseUI => Find<UiNode>(WaitFor<T>(), name).IsActiveInTree;

    public static TElement Get<T, TElement>(string name) where T : BaseUI where TElement : UiNode => Find<TElement>(WaitFor<T>(), name);

    public static T WaitFor<T>() where T : BaseUI
    {
        // A window that isn't open yet gives null here, which counts as not ready.
        Game.Until(() => Game.Window<T>()?.Await().IsCompleted == true);
        return Game.Window<T>()!;
    }

    // Elements of templates aren't among the window's names.
    private static T Find<T>(BaseUI window, string name) where T : UiNode =>
        window.sceneObject.Named<T>(name) ?? window.sceneObject.All<T>().FirstOrDefault(element => element.Name == name)
        ?? throw new InvalidOperationException($"{window.GetType().Name} has no {typeof(T).Name} '{name}'.");
}
