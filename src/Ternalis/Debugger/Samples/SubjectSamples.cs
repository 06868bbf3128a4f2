using Diorama;
using Diorama.Motion;
using Ternalis;
using Ternalis.UI.MainMenu;

namespace CommonGameModule.Debugger;

/// <summary>Windows with sample data, for testers and the workbench. Each subject has a class in this folder, which is found automatically.</summary>
public abstract class SubjectSamples
{
    public virtual IReadOnlyList<WindowSample> AtHome => [];

    public virtual IReadOnlyList<WindowSample> InLevel => [];

    protected static async Task TurnTo(string page) // the class name of a page at home
    {
        // The tab bar appears a moment after the home screen.
        await Wait.Until(static () => Windows.GetUI<TagUI>()?.Await().IsCompleted == true, time: TimeKind.Always);
        HomeMessages.ChoosePage.Send("");
        HomeMessages.ChoosePage.Send(page);
    }
}
