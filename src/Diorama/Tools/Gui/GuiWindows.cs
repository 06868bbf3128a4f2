/*
 * Opens and closes windows and scroll areas, and moves them with the mouse. Begin and End, and
 * BeginScroll and EndScroll, must be paired and properly nested, which the library's layout
 * checks; windows can't contain windows. End decides whether a press starts a drag, and the next
 * Begin with the same title moves the caller's area. Scroll offsets belong to the caller too, and
 * are compared with those of the last call to see who has changed them.
 */
using System.Numerics;
using ImGuiNET;

namespace Diorama.Tools.Gui;

/// <summary>Windows that can be dragged by their upper edge, and scroll areas inside them.</summary>
internal sealed class GuiWindows(GuiLibrary library, Session session)
{
    // At least this much of a window stays in the view when it is dragged.
    private const float Grip = 40;

    private const ImGuiWindowFlags Plain = ImGuiWindowFlags.NoDecoration | ImGuiWindowFlags.NoMove | ImGuiWindowFlags.NoSavedSettings | ImGuiWindowFlags.NoNav | ImGuiWindowFlags.NoScrollWithMouse;

    private readonly List<Area> _places = [];
    /// <summary>
    /// The offsets that BeginScroll last gave to its callers, by ImGui's ID of the area.
    /// </summary>
    private readonly Dictionary<uint, Vector2> _offsets = [];
    private readonly Stack<bool> _showEnd = [];
    private Area _handle;
    private string _title = "";
    /// <summary>
    /// The title identifies the dragged window from frame to frame, so windows shown together need
    /// different titles.
    /// </summary>
    private string? _dragged;

    // The current or last press has scrolled this area.
    public bool IsDragged => _showEnd.Count > 0 && ImGui.GetIO().MouseDragMaxDistanceSqr[0] > ImGui.GetIO().MouseDragThreshold * ImGui.GetIO().MouseDragThreshold;

    public bool Cover(Vector2 point) => _places.Exists(place => place.Contains(point));

    public void Clear() => _places.Clear();

    public void Begin(string title, ref Area place, float dragHeight)
    {
        if (library.Layout.IsOpen)
            throw new InvalidOperationException("A window begins before the last one has ended.");
        var text = library.Widgets.Read(title);
        _title = text.Plain;
        // The move comes before the area is stored and used, so Cover and ImGui see the new
        // position in this frame.
        if (_dragged == _title)
            place = Drag(place);
        _places.Add(place);
        _handle = place with { Height = dragHeight };

        ImGui.SetNextWindowPos(new Vector2(place.X, place.Y));
        ImGui.SetNextWindowSize(new Vector2(place.Width, place.Height));
        ImGui.Begin(_title, Plain);
        library.Layout.Enter(GuiGroup.Window);
        var size = text.Measure(place.Width, library.Fonts.Edition);
        var corner = new Vector2(place.X + (place.Width - size.X) / 2, place.Y + 3);
        text.Draw(corner);
        library.Say(_title, corner, size);
        ImGui.Dummy(new Vector2(0, size.Y - GuiLook.Padding));
    }

    public void End()
    {
        if (!library.Layout.IsInside(GuiGroup.Window))
            throw new InvalidOperationException("No window can end here.");
        library.Layout.Leave();
        // This runs after the window's content, so a press on a button inside the handle is
        // already active and doesn't start a drag.
        if (!ImGui.IsMouseDown(ImGuiMouseButton.Left))
            _dragged = null;
        else if (ImGui.IsMouseClicked(ImGuiMouseButton.Left) && !ImGui.IsAnyItemActive() && ImGui.IsWindowHovered(ImGuiHoveredFlags.ChildWindows) && _handle.Contains(ImGui.GetMousePos()))
            _dragged = _title;
        ImGui.End();
    }

    public void BeginScroll(string id, ref Vector2 offset, float height)
    {
        library.Layout.Next();
        var key = ImGui.GetID(id);
        ImGui.BeginChild(id, new Vector2(0, height), false, ImGuiWindowFlags.HorizontalScrollbar | ImGuiWindowFlags.NoNav);
        var showsEnd = offset.Y == float.MaxValue;
        // A differing offset means that the caller wants to scroll. If 100 was stored, passing 40
        // scrolls to 40, while passing 100 again returns ImGui's own position, perhaps 120 after a
        // drag. A Y of float.MaxValue asks for the end; it is overwritten here, so it must be set
        // again for each frame that should stay there.
        if (!showsEnd && _offsets.TryGetValue(key, out var known) && known != offset)
        {
            ImGui.SetScrollX(offset.X);
            ImGui.SetScrollY(offset.Y);
        }
        else
            offset = new Vector2(ImGui.GetScrollX(), ImGui.GetScrollY());
        _offsets[key] = offset;
        _showEnd.Push(showsEnd);
        library.Layout.Enter(GuiGroup.Scroll);
    }

    public void EndScroll()
    {
        if (!library.Layout.IsInside(GuiGroup.Scroll))
            throw new InvalidOperationException("Nothing that scrolls can end here.");
        library.Layout.Leave();
        // Scrolling to the end needs the full content, so it waits until here. Otherwise the
        // content follows the mouse, also when the press began on a button, but not when a slider
        // or a window is being dragged.
        if (_showEnd.Pop())
            ImGui.SetScrollHereY(1);
        else if (ImGui.IsMouseDragging(ImGuiMouseButton.Left) && _dragged == null && (library.Widgets.IsPressed || !ImGui.IsAnyItemActive())
            && ImGui.IsWindowHovered(ImGuiHoveredFlags.AllowWhenBlockedByActiveItem))
            ImGui.SetScrollY(ImGui.GetScrollY() - ImGui.GetIO().MouseDelta.Y);
        ImGui.EndChild();
    }

    // Ends groups that are still open because a listener threw an exception.
    public void Close()
    {
        while (library.Layout.IsOpen)
        {
            if (library.Layout.IsInside(GuiGroup.Window))
                End();
            else if (library.Layout.IsInside(GuiGroup.Scroll))
                EndScroll();
            else
                library.Layout.End();
        }
    }

    private Area Drag(Area place)
    {
        var way = ImGui.GetIO().MouseDelta;
        // The frame is divided by the scale to compare it with window positions, which are in GUI
        // units.
        var view = new Vector2(session.Window.Frame.Width, session.Window.Frame.Height) / session.Gui.Scale;
        return place with
        {
            X = Math.Clamp(place.X + way.X, Grip - place.Width, Math.Max(Grip - place.Width, view.X - Grip)),
            Y = Math.Clamp(place.Y + way.Y, 0, Math.Max(0, view.Y - Grip)),
        };
    }
}
