using System.Runtime.InteropServices;

namespace Diorama.Drawing.Gpu;

/// <summary>Asks the system's OpenGL for its functions. Needs a window whose context is current.</summary>
internal static unsafe class GlLibrary
{
    private static readonly nint Library = NativeLibrary.Load(Name);
    private static readonly delegate* unmanaged<byte*, nint> Ask = (delegate* unmanaged<byte*, nint>)(AskName == null ? 0 : NativeLibrary.GetExport(Library, AskName));

    private static string Name =>
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1";

    private static string? AskName =>
        OperatingSystem.IsWindows() ? "wglGetProcAddress"
        : OperatingSystem.IsMacOS() ? null
        : "glXGetProcAddressARB";

    public static nint Find(string function)
    {
        nint found = 0;
        if (Ask != null)
        {
            var name = Marshal.StringToCoTaskMemUTF8(function);
            found = Ask((byte*)name);
            Marshal.FreeCoTaskMem(name);
        }

        // Windows answers only for functions younger than OpenGL 1.1.
        return found != 0 || NativeLibrary.TryGetExport(Library, function, out found)
            ? found
            : throw new EntryPointNotFoundException($"This computer's OpenGL lacks '{function}'.");
    }
}
