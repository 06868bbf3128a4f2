/*
 * Draws texts, input fields, sliders, buttons, check boxes and choices, and returns what the user
 * did with them from the same call. Texts are parsed once and then taken from a cache by their
 * markup. Buttons and check boxes measure their text, let Listen reserve the area and read the
 * mouse, and then paint the background and the text over it. Clear restarts the button numbers and
 * IsPressed, so it has to run once per frame, before the first widget.
 */
using System.Numerics;
using ImGuiNET;

namespace Diorama.Tools.Gui;

internal sealed class GuiWidgets(GuiLibrary library)
{
    private const int MostTexts = 4000;
    private const uint LongestInput = 4096;
    private const string Id = "#";

    private readonly Dictionary<string, GuiText> _texts = [];
    private int _count;

    public bool IsPressed { get; private set; } // a button is held in this frame

    public GuiText Read(string markup)
    {
        if (_texts.TryGetValue(markup, out var text))
            return text;
        // The whole cache is dropped when it is full, so markup that changes all the time can't
        // make it grow without end. Texts still in use are parsed again at their next call.
        if (_texts.Count >= MostTexts)
            _texts.Clear();
        text = new GuiText(markup);
        library.Fonts.Need(text.Plain);
        return _texts[markup] = text;
    }

    /// <summary>
    /// A positive width is fixed, 0 takes only what the text needs, and a negative width leaves
    /// that much of the line free: -50 in a line of 300 wraps at 250.
    /// </summary>
    public void Text(string markup, float width, float height)
    {
        library.Layout.Next();
        var text = Read(markup);
        var room = width > 0 ? width : Math.Max(1, GuiLayout.Width + width);
        var size = text.Measure(room, library.Fonts.Edition);
        Put(text, ImGui.GetCursorScreenPos() + new Vector2(0, Math.Max(0, (height - size.Y) / 2)), size);
        ImGui.Dummy(new Vector2(width == 0 ? size.X : room, Math.Max(height, size.Y)));
    }

    public bool Edit(string id, ref string value)
    {
        library.Layout.Next();
        // The fonts are told of the characters before the field draws them, as Read does for other
        // texts.
        library.Fonts.Need(value);
        ImGui.SetNextItemWidth(GuiLayout.Width);
        var isChanged = ImGui.InputText("##" + id, ref value, LongestInput);
        var (corner, end) = (ImGui.GetItemRectMin(), ImGui.GetItemRectMax());
        library.Say(value, corner, end - corner);
        return isChanged;
    }

    public bool Slide(string id, ref float value, float min, float max, float height, float beside)
    {
        library.Layout.Next();
        ImGui.SetNextItemWidth(Math.Max(1, GuiLayout.Width - beside));
        // The slider is as high as its text plus the padding above and below: for height 40 and a
        // text size of 20, the padding is 10. It doesn't fall below 3.
        ImGui.PushStyleVar(ImGuiStyleVar.FramePadding, new Vector2(GuiLook.Padding, Math.Max(3, (height - GuiLook.TextSize) / 2)));
        var isChanged = ImGui.SliderFloat("##" + id, ref value, min, max, "%.2f");
        ImGui.PopStyleVar();
        return isChanged;
    }

    public Press Button(string markup, float width, float height)
    {
        library.Layout.Next();
        return Button(Read(markup), new Vector2(width, height), isChosen: false);
    }

    /// <summary>
    /// Places a button at a fixed position in the window. The cursor is put back and Layout.Next
    /// isn't called, so the widgets around it stay where they are.
    /// </summary>
    public bool ButtonAt(Area place, string markup)
    {
        var cursor = ImGui.GetCursorPos();
        ImGui.SetCursorPos(new Vector2(place.X, place.Y));
        var press = Button(Read(markup), new Vector2(place.Width, place.Height), isChosen: false);
        ImGui.SetCursorPos(cursor);
        return press.IsClicked;
    }

    public bool Check(string markup, ref bool on, float width, float height)
    {
        const float box = GuiLook.TextSize;
        library.Layout.Next();
        var text = Read(markup);
        var size = text.Measure((width > 0 ? width : GuiLayout.Width) - box - GuiLook.Padding, library.Fonts.Edition);
        var corner = ImGui.GetCursorScreenPos();
        var whole = new Vector2(width > 0 ? width : size.X + box + GuiLook.Padding, Math.Max(height, size.Y + (library.Layout.IsInRow ? 2 * GuiLook.Padding : 0)));
        var press = Listen(whole);
        // The value changes before the tick is drawn, so a click is visible in the same frame.
        if (press.IsClicked)
            on = !on;
        var canvas = ImGui.GetWindowDrawList();
        var middle = corner.Y + whole.Y / 2;
        canvas.AddRectFilled(new Vector2(corner.X, middle - box / 2), new Vector2(corner.X + box, middle + box / 2), Shade(press, isChosen: false), 4);
        if (on)
            canvas.AddRectFilled(new Vector2(corner.X + 5, middle - box / 2 + 5), new Vector2(corner.X + box - 5, middle + box / 2 - 5), GuiLook.Tick, 2);
        Put(text, new Vector2(corner.X + box + GuiLook.Padding, middle - size.Y / 2), size);
        return press.IsClicked;
    }

    /// <summary>
    /// Spreads the tabs evenly over as few lines as possible. If 4 of 5 tabs fit, there are (5 + 3)
    /// / 4 = 2 lines, and (5 + 1) / 2 = 3 columns, which gives 3 and 2 tabs instead of 4 and 1.
    /// There must be at least one tab.
    /// </summary>
    public int Tabs(int selected, float height, string[] markup)
    {
        var widest = markup.Max(text => Read(text).Measure(float.MaxValue, library.Fonts.Edition).X) + 2 * GuiLook.Padding;
        var fitting = Math.Clamp((int)(GuiLayout.Width / widest), 1, markup.Length);
        var lines = (markup.Length + fitting - 1) / fitting;
        return Choose(selected, (markup.Length + lines - 1) / lines, height, markup);
    }

    public int Grid(int selected, int columns, string[] names) => Choose(selected, Math.Max(1, columns), 0, names);

    /// <summary>
    /// Returns the index of the clicked button, or selected unchanged. An index outside the names
    /// highlights none. A new choice is highlighted only when the caller passes it in again.
    /// </summary>
    private int Choose(int selected, int columns, float height, string[] names)
    {
        library.Layout.Next();
        ImGui.BeginGroup();
        var gap = ImGui.GetStyle().ItemSpacing.X;
        var width = (GuiLayout.Width - gap * (columns - 1)) / columns;
        for (var i = 0; i < names.Length; i++)
        {
            if (i % columns > 0)
                ImGui.SameLine();
            if (Button(Read(names[i]), new Vector2(width, height), isChosen: i == selected).IsClicked)
                selected = i;
        }
        ImGui.EndGroup();
        return selected;
    }

    // Width 0 is the line's width, or in a row the text's. Height 0 is the text's height.
    private Press Button(GuiText text, Vector2 size, bool isChosen)
    {
        var inner = text.Measure(size.X > 0 ? size.X : GuiLayout.Width, library.Fonts.Edition);
        if (size.X <= 0)
            size.X = library.Layout.IsInRow ? inner.X + 3 * GuiLook.Padding : GuiLayout.Width;
        if (size.Y <= 0)
            size.Y = inner.Y + 2 * GuiLook.Padding;
        // The corner must be read before Listen, whose invisible button moves the cursor on.
        var corner = ImGui.GetCursorScreenPos();
        var press = Listen(size);
        ImGui.GetWindowDrawList().AddRectFilled(corner, corner + size, Shade(press, isChosen), 4);
        Put(text, corner + (size - inner) / 2, inner);
        return press;
    }

    // Buttons are identified by their drawing order, since their texts may change.
    private Press Listen(Vector2 size)
    {
        ImGui.PushID(_count++);
        var isClicked = ImGui.InvisibleButton(Id, size);
        ImGui.PopID();
        // This collects over all buttons of the frame; GuiWindows.EndScroll uses it to tell a held
        // button from a slider or an input field.
        IsPressed |= ImGui.IsItemActive();
        // If the press has scrolled the list, it is no click.
        return new Press(isClicked && !library.Windows.IsDragged, ImGui.IsItemActive(), ImGui.IsItemHovered());
    }

    public void Clear() => (_count, IsPressed) = (0, false);

    private void Put(GuiText text, Vector2 corner, Vector2 size)
    {
        text.Draw(corner);
        library.Say(text.Plain, corner, size);
    }

    /// <summary>
    /// A held button looks held even if it is chosen, and a chosen one doesn't light up under the
    /// mouse.
    /// </summary>
    private static uint Shade(Press press, bool isChosen) =>
        press.IsHeld ? GuiLook.HeldButton : isChosen ? GuiLook.Chosen : press.IsHovered ? GuiLook.LitButton : GuiLook.Button;

    internal readonly record struct Press(bool IsClicked, bool IsHeld, bool IsHovered);
}
