/*
 * Arranges widgets in nested rows and boxes, on top of ImGui, which by itself puts each widget on
 * a new line. A stack holds the open levels: Begin and End are for rows and boxes, Enter and Leave
 * for windows and scroll areas. Boxes and fillers need sizes before the group's contents are
 * drawn, so they use those measured in the last frame.
 */
using System.Numerics;
using ImGuiNET;

namespace Diorama.Tools.Gui;

internal sealed class GuiLayout
{
    private const float DefaultSpace = 10;

    private readonly Stack<Level> _levels = [];
    private readonly Dictionary<uint, Vector2> _sizes = []; // of the last frame, for what depends on a whole group
    /// <summary>
    /// Numbers the groups within a frame. A group finds its last size only if as many groups
    /// precede it as before.
    /// </summary>
    private int _count;

    public bool IsInRow => _levels.TryPeek(out var level) && level.Kind == GuiGroup.Row;

    public static float Width => Math.Max(1, ImGui.GetContentRegionAvail().X); // the rest of the line

    public void Clear() => _count = 0;

    // Must be called before each widget.
    public void Next()
    {
        if (!_levels.TryPeek(out var level))
            throw new InvalidOperationException("This belongs between DebugGui.Begin and End.");
        if (level is { Kind: GuiGroup.Row, IsEmpty: false })
            ImGui.SameLine();
        level.IsEmpty = false;
    }

    public void Begin(GuiGroup kind)
    {
        // For the enclosing level, the whole group is one widget.
        Next();
        var level = new Level(kind, ImGui.GetID(++_count), Width);
        _levels.Push(level);
        if (kind == GuiGroup.Box)
        {
            var corner = ImGui.GetCursorScreenPos();
            // Drawn before the contents to lie behind them, so a new box gets its full height only
            // in its second frame.
            ImGui.GetWindowDrawList().AddRectFilled(corner, corner + new Vector2(level.Width, _sizes.GetValueOrDefault(level.Id).Y + GuiLook.Padding), GuiLook.Box, GuiLook.Padding);
        }
        ImGui.BeginGroup();
        if (kind != GuiGroup.Box)
            return;
        ImGui.Dummy(new Vector2(0, 1));
        ImGui.Indent(GuiLook.Padding);
    }

    public void End()
    {
        if (!_levels.TryPeek(out var level) || level.Kind is GuiGroup.Window or GuiGroup.Scroll)
            throw new InvalidOperationException("Nothing has begun that could end here.");
        Leave();
    }

    // The caller begins and ends the window or scroll area in ImGui.
    public void Enter(GuiGroup kind) => _levels.Push(new Level(kind, 0, 0));

    public GuiGroup Leave()
    {
        var level = _levels.Pop();
        if (level.Kind is GuiGroup.Window or GuiGroup.Scroll)
            return level.Kind;
        ImGui.EndGroup();
        var size = ImGui.GetItemRectSize();
        // The measured width includes the last fillers, so only the difference is shared out. If
        // the level is 300 wide and the group 100, one new filler gets 200. In the next frame,
        // (300 - 300) / 1 + 200 keeps it at 200.
        if (level.Fills > 0)
            size.X = Math.Max(0, (level.Width - size.X) / level.Fills + _sizes.GetValueOrDefault(level.Id).X);
        // With fillers, X is the width of one filler, not of the group.
        _sizes[level.Id] = size;
        // ImGui adds its item spacing of 4, and together they make up Padding.
        if (level.Kind == GuiGroup.Box)
            ImGui.Dummy(new Vector2(0, GuiLook.Padding - 4));
        return level.Kind;
    }

    public bool IsInside(GuiGroup kind) => _levels.TryPeek(out var level) && level.Kind == kind;

    public bool IsOpen => _levels.Count > 0;

    public void Space(float length)
    {
        Next();
        length = length > 0 ? length : DefaultSpace;
        ImGui.Dummy(IsInRow ? new Vector2(length, 0) : new Vector2(0, length));
    }

    public void Fill()
    {
        Next();
        var level = _levels.Peek();
        level.Fills++;
        ImGui.Dummy(new Vector2(_sizes.GetValueOrDefault(level.Id).X, 0));
    }

    private sealed class Level(GuiGroup kind, uint id, float width)
    {
        public GuiGroup Kind => kind;
        public uint Id => id;
        public float Width => width;
        public bool IsEmpty { get; set; } = true;
        public int Fills { get; set; }
    }
}
