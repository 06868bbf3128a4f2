using System.Numerics;
using Diorama.Tools.Gui;

namespace Diorama.Tools;

/// <summary>Windows for developers, rebuilt in every frame by the listeners of <see cref="Draw"/>. Sizes are in units of <see cref="Scale"/> pixels.</summary>
public static class DebugGui
{
    // Once per frame, even while the game is suspended. Without listeners, nothing is loaded.
    public static event Action? Draw { add => Current.Draw += value; remove => Current.Draw -= value; }

    public static float Scale { get => Current.Scale; set => Current.Scale = Math.Clamp(value, 0.25f, 8); }

    private static GuiPass Current => Session.Current.Gui;

    public static IReadOnlyList<string> Texts() => Current.Texts(); // of the last frame, without markup, in drawing order

    // The centre of a text in the last frame, for Pilot.Tap. Null if it wasn't visible.
    public static Vector2? Find(string text) => Current.Find(text);

    // The title identifies the window. The place counts from the view's upper left corner, and changes when the player drags the window.
    public static void Begin(string title, ref Area place, float dragHeight) => Current.Windows.Begin(title, ref place, dragHeight);

    public static void End() => Current.Windows.End();

    public static void BeginRow() => Current.Layout.Begin(GuiGroup.Row); // widgets side by side
    public static void EndRow() => Current.Layout.End();

    public static void BeginBox() => Current.Layout.Begin(GuiGroup.Box); // widgets in a frame, one below the other
    public static void EndBox() => Current.Layout.End();

    public static void Space(float height = 0) => Current.Layout.Space(height);

    public static void Fill() => Current.Layout.Fill(); // takes the remaining width of a row

    // Texts may contain <b> and <color=…>. Width 0 is up to the edge; negative widths leave that much space. The height is that of buttons beside it.
    public static void Text(string markup, float width = 0, float height = 0) => Current.Widgets.Text(markup, width, height);

    // All editors return true if the player has changed the value.
    public static bool Edit(string id, ref string value) => Current.Widgets.Edit(id, ref value);

    // Beside is the space to leave on the right.
    public static bool Slide(string id, ref float value, float min, float max, float height = 0, float beside = 0) =>
        Current.Widgets.Slide(id, ref value, min, max, height, beside);

    public static bool Button(string markup, float width = 0, float height = 0) => Current.Widgets.Button(markup, width, height).IsClicked;

    public static bool HeldButton(string markup, float width = 0, float height = 0) => Current.Widgets.Button(markup, width, height).IsHeld;

    public static bool ButtonAt(Area place, string markup) => Current.Widgets.ButtonAt(place, markup); // relative to the window's upper left corner

    public static bool Check(string markup, ref bool on, float width = 0, float height = 0) => Current.Widgets.Check(markup, ref on, width, height);

    public static int Tabs(int selected, float height, params string[] markup) => Current.Widgets.Tabs(selected, height, markup); // the selected index

    public static int Grid(int selected, int columns, params string[] names) => Current.Widgets.Grid(selected, columns, names);

    // An offset of float.MaxValue in y keeps the end in view. Height 0 is down to the edge; negative heights leave that much space.
    public static void BeginScroll(string id, ref Vector2 offset, float height = 0) => Current.Windows.BeginScroll(id, ref offset, height);

    public static void EndScroll() => Current.Windows.EndScroll();
}
