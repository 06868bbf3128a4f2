/*
 * Shows an error and waits until the box is closed: through user32 on Windows, osascript on macOS,
 * and elsewhere the first of zenity, kdialog and xmessage that starts.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Diorama.Hosts;

/// <summary>A system message box, for when the game can't open a window.</summary>
internal static partial class PlainMessage
{
    private const uint Error = 0x10, OnTop = 0x10000;

    public static void Show(string title, string text)
    {
        // Written first, so the text is still available where no box program can be started.
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, text, title, Error | OnTop);
        else if (OperatingSystem.IsMacOS())
            Run("osascript", "-e", "on run argv", "-e", "display alert (item 1 of argv) message (item 2 of argv) as critical", "-e", "end run", title, text);
        else if (!Run("zenity", "--error", "--no-markup", $"--title={title}", $"--text={text}") && !Run("kdialog", "--title", title, "--error", text))
            Run("xmessage", "-center", "-title", title, text);
    }

    /// <summary>
    /// False if the program can't be started, which makes Show try the next one. The exit code is
    /// ignored, so closing a box doesn't open another.
    /// </summary>
    private static bool Run(string program, params ReadOnlySpan<string> arguments)
    {
        try
        {
            var start = new ProcessStartInfo(program) { RedirectStandardError = true };
            // Passed one by one, so spaces and quotes in the text need no escaping.
            foreach (var argument in arguments)
                start.ArgumentList.Add(argument);
            using var box = Process.Start(start)!;
            box.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
