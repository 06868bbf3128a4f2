using System.Numerics;
using Diorama.Tools.Gui;

namespace Diorama.Tools;

/// <summary>
/// Windows for developers, on top of the game and rebuilt in every frame. Texts may contain &lt;b&gt; and &lt;color=…&gt; with a name or "#RRGGBB[AA]".
/// All methods must be called inside <see cref="Draw"/>. Sizes are in units of <see cref="Scale"/> pixels, from the view's upper left corner. Also works headless.
/// </summary>
public static class DebugGui
{
    /// <summary>Raised once per frame, even while the game is suspended. Nothing is loaded without listeners.</summary>
    public static event Action? Draw { add => Current.Draw += value; remove => Current.Draw -= value; }

    public static float Scale { get => Current.Scale; set => Current.Scale = Math.Clamp(value, 0.25f, 8); }

    private static GuiPass Current => Session.Current.Gui;

    /// <summary>The texts of the last frame, without markup, in drawing order.</summary>
    public static IReadOnlyList<string> Texts() => Current.Texts();

    /// <summary>The centre of a text in the last frame, for <see cref="Pilot.Tap(Vector2)"/>. Null if it wasn't visible.</summary>
    public static Vector2? Find(string text) => Current.Find(text);

    /// <param name="title">Identifies the window within a frame. Markup is ignored.</param>
    /// <param name="place">Changes when the player drags the window by its upper <paramref name="dragHeight"/>.</param>
    public static void Begin(string title, ref Area place, float dragHeight) => Current.Windows.Begin(title, ref place, dragHeight);

    public static void End() => Current.Windows.End();

    /// <summary>Arranges the following widgets side by side.</summary>
    public static void BeginRow() => Current.Layout.Begin(GuiGroup.Row);

    public static void EndRow() => Current.Layout.End();

    /// <summary>Arranges the following widgets in a frame, one below the other.</summary>
    public static void BeginBox() => Current.Layout.Begin(GuiGroup.Box);

    public static void EndBox() => Current.Layout.End();

    public static void Space(float height = 0) => Current.Layout.Space(height);

    /// <summary>Takes the remaining width of a row.</summary>
    public static void Fill() => Current.Layout.Fill();

    /// <param name="width">0: up to the edge; negative: leaves this much space. Longer texts are wrapped.</param>
    /// <param name="height">The height of neighbouring buttons, to align the text with them.</param>
    public static void Text(string markup, float width = 0, float height = 0) => Current.Widgets.Text(markup, width, height);

    /// <returns>True if the player has changed the value. The other editors below do the same.</returns>
    public static bool Edit(string id, ref string value) => Current.Widgets.Edit(id, ref value);

    /// <param name="beside">Space to leave on the right.</param>
    public static bool Slide(string id, ref float value, float min, float max, float height = 0, float beside = 0) =>
        Current.Widgets.Slide(id, ref value, min, max, height, beside);

    /// <returns>True once per click.</returns>
    public static bool Button(string markup, float width = 0, float height = 0) => Current.Widgets.Button(markup, width, height).IsClicked;

    /// <returns>True while the button is held.</returns>
    public static bool HeldButton(string markup, float width = 0, float height = 0) => Current.Widgets.Button(markup, width, height).IsHeld;

    /// <param name="place">Relative to the window's upper left corner.</param>
    public static bool ButtonAt(Area place, string markup) => Current.Widgets.ButtonAt(place, markup);

    public static bool Check(string markup, ref bool on, float width = 0, float height = 0) => Current.Widgets.Check(markup, ref on, width, height);

    /// <returns>The selected index.</returns>
    public static int Tabs(int selected, float height, params string[] markup) => Current.Widgets.Tabs(selected, height, markup);

    /// <inheritdoc cref="Tabs"/>
    public static int Grid(int selected, int columns, params string[] names) => Current.Widgets.Grid(selected, columns, names);

    /// <param name="offset">Scroll position. <see cref="float.MaxValue"/> in y keeps the end in view.</param>
    /// <param name="height">0: down to the edge; negative: leaves this much space.</param>
    public static void BeginScroll(string id, ref Vector2 offset, float height = 0) => Current.Windows.BeginScroll(id, ref offset, height);

    public static void EndScroll() => Current.Windows.EndScroll();
}
