using System.Numerics;
using Diorama.Tools.Gui;

namespace Diorama.Tools;

/// <summary>
/// Windows for developers, on top of everything and drawn anew in every frame. Their texts know &lt;b&gt; and &lt;color=…&gt; with a name or "#RRGGBB[AA]".
/// All calls belong into <see cref="Draw"/>. Measures are <see cref="Scale"/> pixels of the view, from its upper left corner. It works headless, too.
/// </summary>
public static class DebugGui
{
    /// <summary>Comes once a frame, also while the game is suspended. Until somebody listens nothing is loaded.</summary>
    public static event Action? Draw { add => Current.Draw += value; remove => Current.Draw -= value; }

    public static float Scale { get => Current.Scale; set => Current.Scale = Math.Clamp(value, 0.25f, 8); }

    private static GuiPass Current => Session.Current.Gui;

    /// <summary>What the last frame's windows said, without markup, in the order of drawing.</summary>
    public static IReadOnlyList<string> Texts() => Current.Texts();

    /// <summary>The middle of a text of the last frame, for <see cref="Pilot.Tap(Vector2)"/>. Null when it was not to be seen.</summary>
    public static Vector2? Find(string text) => Current.Find(text);

    /// <param name="title">Also tells the windows of a frame apart, without its markup.</param>
    /// <param name="place">Follows the pointer that drags the window by its upper <paramref name="dragHeight"/>.</param>
    public static void Begin(string title, ref Area place, float dragHeight) => Current.Windows.Begin(title, ref place, dragHeight);

    public static void End() => Current.Windows.End();

    /// <summary>What follows stands side by side.</summary>
    public static void BeginRow() => Current.Layout.Begin(GuiGroup.Row);

    public static void EndRow() => Current.Layout.End();

    /// <summary>What follows stands in a frame, one below the other.</summary>
    public static void BeginBox() => Current.Layout.Begin(GuiGroup.Box);

    public static void EndBox() => Current.Layout.End();

    public static void Space(float height = 0) => Current.Layout.Space(height);

    /// <summary>Takes what the others leave of a row.</summary>
    public static void Fill() => Current.Layout.Fill();

    /// <param name="width">0: up to the edge; below 0: so much is left beside it. What is longer goes on in the next line.</param>
    /// <param name="height">That of the buttons beside it, so that they stand on one line.</param>
    public static void Text(string markup, float width = 0, float height = 0) => Current.Widgets.Text(markup, width, height);

    /// <returns>True when the player has changed the value; so do the others below.</returns>
    public static bool Edit(string id, ref string value) => Current.Widgets.Edit(id, ref value);

    /// <param name="beside">What is left beside it.</param>
    public static bool Slide(string id, ref float value, float min, float max, float height = 0, float beside = 0) =>
        Current.Widgets.Slide(id, ref value, min, max, height, beside);

    /// <returns>True once for every click.</returns>
    public static bool Button(string markup, float width = 0, float height = 0) => Current.Widgets.Button(markup, width, height).IsClicked;

    /// <returns>True as long as it is held.</returns>
    public static bool HeldButton(string markup, float width = 0, float height = 0) => Current.Widgets.Button(markup, width, height).IsHeld;

    /// <param name="place">From the window's upper left corner.</param>
    public static bool ButtonAt(Area place, string markup) => Current.Widgets.ButtonAt(place, markup);

    public static bool Check(string markup, ref bool on, float width = 0, float height = 0) => Current.Widgets.Check(markup, ref on, width, height);

    /// <returns>The one that is selected now.</returns>
    public static int Tabs(int selected, float height, params string[] markup) => Current.Widgets.Tabs(selected, height, markup);

    /// <inheritdoc cref="Tabs"/>
    public static int Grid(int selected, int columns, params string[] names) => Current.Widgets.Grid(selected, columns, names);

    /// <param name="offset">From the upper left corner of the content. <see cref="float.MaxValue"/> in y keeps the end in view.</param>
    /// <param name="height">0: down to the edge; below 0: so much is left below it.</param>
    public static void BeginScroll(string id, ref Vector2 offset, float height = 0) => Current.Windows.BeginScroll(id, ref offset, height);

    public static void EndScroll() => Current.Windows.EndScroll();
}
