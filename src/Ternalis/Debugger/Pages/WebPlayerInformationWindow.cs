namespace CommonGameModule.Debugger;

public sealed class WebPlayerInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Web Player Information");
        DrawInfoRow("Absolute URL", ""); // only a game in a browser has one
        EndSection();
    }
}
