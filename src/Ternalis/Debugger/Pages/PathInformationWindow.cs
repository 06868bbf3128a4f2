/*
 * Lists the folders the program uses and the path of its log, read again on every draw.
 */
using Diorama;
using Diorama.Storage;

namespace CommonGameModule.Debugger;

public sealed class PathInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Path Information");
        DrawInfoRow("Data Path", AppContext.BaseDirectory);
        DrawInfoRow("Persistent Data Path", Folders.User);
        DrawInfoRow("Streaming Assets Path", Folders.Content);
        DrawInfoRow("Temporary Cache Path", Folders.Temp);
        // Without a log file the path is null, which is shown as an empty row.
        DrawInfoRow("Console Log Path", Log.FilePath ?? "");
        EndSection();
    }
}
