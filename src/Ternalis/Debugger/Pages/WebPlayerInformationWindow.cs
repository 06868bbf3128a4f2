namespace CommonGameModule.Debugger;

/// <summary>Where a game in a browser comes from. This one comes from no address.</summary>
public sealed class WebPlayerInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Web Player Information");
        DrawInfoRow("Absolute URL", "");
        EndSection();
    }
}
