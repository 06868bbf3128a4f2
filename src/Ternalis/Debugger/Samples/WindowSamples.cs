namespace CommonGameModule.Debugger;

/// <summary>
/// The windows of a subject with something to show, for testers and for the workbench. Each subject of the game has a class in this folder, which is found by
/// itself.
/// </summary>
public abstract class WindowSamples
{
    public virtual IReadOnlyList<WindowSample> AtHome => [];

    public virtual IReadOnlyList<WindowSample> InLevel => [];
}
