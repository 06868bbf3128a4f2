namespace CommonGameModule.Debugger;

/// <summary>The address of a game running in a browser. Always empty on the desktop.</summary>
public sealed class WebPlayerInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Web Player Information");
        DrawInfoRow("Absolute URL", "");
        EndSection();
    }
}
