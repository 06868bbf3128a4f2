/*
 * Finds the address of an OpenGL function by name for the pointer fields of Gl. Find asks the
 * platform's lookup function first, if there is one, and then the exports of the library itself.
 */
using System.Runtime.InteropServices;

namespace Diorama.Drawing.Gpu;

/// <summary>Loads the functions of the system's OpenGL. Needs a window with a current context.</summary>
internal static unsafe class GlLibrary
{
    /// <summary>
    /// Must stay above Ask: static fields are initialized in the order of the text, and Ask reads
    /// this handle.
    /// </summary>
    private static readonly nint Library = NativeLibrary.Load(Name);
    /// <summary>
    /// Null on macOS, where the library exports its functions directly.
    /// </summary>
    private static readonly delegate* unmanaged<byte*, nint> Ask = (delegate* unmanaged<byte*, nint>)(AskName == null ? 0 : NativeLibrary.GetExport(Library, AskName));

    private static string Name =>
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1";

    private static string? AskName =>
        OperatingSystem.IsWindows() ? "wglGetProcAddress"
        : OperatingSystem.IsMacOS() ? null
        : "glXGetProcAddressARB";

    /// <summary>
    /// Never returns 0; a missing function ends in an exception that names it.
    /// </summary>
    public static nint Find(string function)
    {
        nint found = 0;
        if (Ask != null)
        {
            // The lookup expects a C string, so the name is copied into unmanaged memory, which
            // has to be freed by hand.
            var name = Marshal.StringToCoTaskMemUTF8(function);
            found = Ask((byte*)name);
            Marshal.FreeCoTaskMem(name);
        }

        // On Windows the call above finds only functions newer than OpenGL 1.1.
        return found != 0 || NativeLibrary.TryGetExport(Library, function, out found)
            ? found
            : throw new EntryPointNotFoundException($"This computer's OpenGL lacks '{function}'.");
    }
}
