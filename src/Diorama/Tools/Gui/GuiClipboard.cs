/*
 * Lets ImGui copy and paste through Device.Clipboard. Connect gives ImGui pointers to Read and
 * Write; as native callbacks they must be static, and so must the text that Read keeps for ImGui.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using ImGuiNET;

namespace Diorama.Tools.Gui;

internal sealed unsafe class GuiClipboard : IDisposable
{
    // ImGui reads the text after the call, so it must stay in memory.
    private static nint _text;

    public void Connect(ImGuiIOPtr io)
    {
        io.GetClipboardTextFn = (nint)(delegate* unmanaged[Cdecl]<void*, nint>)&Read;
        io.SetClipboardTextFn = (nint)(delegate* unmanaged[Cdecl]<void*, nint, void>)&Write;
    }

    public void Dispose()
    {
        Marshal.FreeCoTaskMem(_text);
        // Otherwise a later Read or Dispose would free the same text again.
        _text = 0;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static nint Read(void* user)
    {
        Marshal.FreeCoTaskMem(_text);
        return _text = Marshal.StringToCoTaskMemUTF8(Device.Clipboard);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Write(void* user, nint text) => Device.Clipboard = Marshal.PtrToStringUTF8(text) ?? "";
}
