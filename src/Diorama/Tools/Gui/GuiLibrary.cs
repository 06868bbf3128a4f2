/*
 * Owns the ImGui context and feeds it in each frame. Begin passes on fonts, screen size, time and
 * pointer, then starts the ImGui frame; widgets can be drawn until End, which leaves DrawData for
 * the renderer. Keys and typed text come in through TakeKey and TakeText, whose result tells
 * whether a text field uses them.
 */
using System.Numerics;
using Diorama.Inputs;
using ImGuiNET;

namespace Diorama.Tools.Gui;

/// <summary>Connects Dear ImGui to the session's clock and input.</summary>
internal sealed unsafe class GuiLibrary : IDisposable
{
    private readonly Session _session;
    private readonly nint _context = ImGui.CreateContext();
    private readonly GuiClipboard _clipboard = new();
    private bool _isPressed;

    public GuiLibrary(Session session)
    {
        _session = session;
        Fonts = new GuiFonts(session.Ui.Theme.Fonts);
        Layout = new GuiLayout();
        Windows = new GuiWindows(this, session);
        Widgets = new GuiWidgets(this);

        // CreateContext makes the new context current only if there was none.
        ImGui.SetCurrentContext(_context);
        var io = ImGui.GetIO();
        io.NativePtr->IniFilename = null; // keeps no positions in a file
        // Promises that the renderer adds the vertex offset of each draw command, so 16-bit
        // indices suffice for large windows.
        io.BackendFlags |= ImGuiBackendFlags.RendererHasVtxOffset;
        _clipboard.Connect(io);
        GuiLook.Apply(ImGui.GetStyle());
    }

    public bool IsDrawing { get; private set; }
    public GuiFonts Fonts { get; }
    public GuiLayout Layout { get; }
    public GuiWindows Windows { get; }
    public GuiWidgets Widgets { get; }

    public static ImDrawDataPtr DrawData => ImGui.GetDrawData(); // for the renderer

    public void Begin()
    {
        var io = ImGui.GetIO();
        // Before NewFrame, because the texture can't change during a frame.
        Fonts.Update(io);
        // In units of Scale: a frame 1600 pixels wide at Scale 2 gives 800.
        io.DisplaySize = new Vector2(_session.Window.Frame.Width, _session.Window.Frame.Height) / _session.Gui.Scale;
        io.DeltaTime = Math.Max(1e-4f, (float)_session.Time.AlwaysDelta); // ImGui accepts no 0
        TellPointer(io);
        ImGui.NewFrame();
        IsDrawing = true;
        Windows.Clear();
        Layout.Clear();
        Widgets.Clear();
    }

    public void End()
    {
        IsDrawing = false;
        ImGui.Render();
    }

    public static bool TakeText(string text)
    {
        var io = ImGui.GetIO();
        if (!io.WantTextInput)
            return false;
        foreach (var character in text)
            io.AddInputCharacterUTF16(character);
        return true;
    }

    public static bool TakeKey(KeyEvent key)
    {
        var io = ImGui.GetIO();
        // While a text field is active, even a key without an ImGui code counts as used.
        if (!io.WantTextInput || GuiKeys.Find(key.Key) is not { } code)
            return io.WantTextInput;
        io.AddKeyEvent(code, key.Down);
        // ImGui checks shortcuts against the modifier, not the key itself, so it needs both
        // events.
        if (key.Key == Key.Control)
            io.AddKeyEvent(ImGuiKey.ImGuiMod_Ctrl, key.Down);
        if (key.Key == Key.Shift)
            io.AddKeyEvent(ImGuiKey.ImGuiMod_Shift, key.Down);
        return true;
    }

    public void Say(string text, Vector2 corner, Vector2 size) => _session.Gui.Say(text, corner + size / 2, ImGui.IsRectVisible(corner, corner + size));

    public void Dispose()
    {
        // Comes first, because the context still refers to the memory of the fonts.
        ImGui.DestroyContext(_context);
        Fonts.Dispose();
        _clipboard.Dispose();
    }

    private void TellPointer(ImGuiIOPtr io)
    {
        var input = _session.Input;
        // The first touch goes before the pointer, which can only hover here, not press.
        var place = input.Touches.Count > 0 ? input.Touches[0].Position : input.Pointer;
        var gui = _session.Gui.ToGui(place);
        io.AddMousePosEvent(gui.X, gui.Y);
        var isPressed = input.Touches.Count > 0 && input.Touches[0].IsDown;
        // Sent after the position, so that a press hits the widget at the new place.
        if (isPressed != _isPressed)
            io.AddMouseButtonEvent(0, isPressed);
        _isPressed = isPressed;
        if (input.Wheel != 0)
            io.AddMouseWheelEvent(0, input.Wheel);
    }
}
