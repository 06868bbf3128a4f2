using Diorama;
using Diorama.Motion;
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

/// <summary>
/// The windows of a subject with something to show, for testers and for the workbench. Each subject of the game has a class in this folder, which is found by
/// itself.
/// </summary>
public abstract class SubjectSamples
{
    public virtual IReadOnlyList<WindowSample> AtHome => [];

    public virtual IReadOnlyList<WindowSample> InLevel => [];

    /// <summary>Chooses a tab at home, as players do.</summary>
    /// <param name="page">The class of its page.</param>
    protected static async Task TurnTo(string page)
    {
        // The bar of tabs comes a moment after home.
        await Wait.Until(static () => Windows.GetUI<TagUI>()?.Await().IsCompleted == true, time: TimeKind.Always);
        HomeMessages.ChoosePage.Send("");
        HomeMessages.ChoosePage.Send(page);
    }
}
