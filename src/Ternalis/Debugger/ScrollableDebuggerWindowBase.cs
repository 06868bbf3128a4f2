/*
 * Puts each console page in a scroll view and offers helpers for rows, sections and switches.
 * OnDraw is the way in: it opens the view, lets the subclass draw in DrawScrollableContent and
 * closes the view. Helpers draw and report input in the same call, so they belong inside that
 * method. The lifecycle methods are empty, and a page overrides just those it needs.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Brevonet.Debugger;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

/// <summary>Base of the console's pages, with scrolling and methods to draw rows. Texts can use the markup of <see cref="DebugGui"/>.</summary>
public abstract class ScrollableDebuggerWindowBase : IDebuggerWindow
{
    protected const float TitleWidth = 240;

    /// <summary>
    /// Type name plus identity hash, so that even two pages of one type normally get different ids.
    /// It stays the same for the life of the page.
    /// </summary>
    private readonly string _id;
    private Vector2 _scrollPosition;

    protected ScrollableDebuggerWindowBase() => _id = $"{GetType().Name}{RuntimeHelpers.GetHashCode(this)}";

    public void OnDraw()
    {
        // The position is passed by reference, so a scroll made in this pass is kept in the field
        // for the next one.
        DebugGui.BeginScroll(_id, ref _scrollPosition);
        DrawScrollableContent();
        DebugGui.EndScroll();
    }

    public virtual void Initialize(params object[] args) { }

    public virtual void Shutdown() { }

    public virtual void OnEnter() { }

    public virtual void OnLeave() { }

    public virtual void OnUpdate(float elapseSeconds, float realElapseSeconds) { }

    protected abstract void DrawScrollableContent();

    /// <summary>
    /// The fixed title width lines up the contents of all rows. The other overloads turn their
    /// value into text and end up here.
    /// </summary>
    protected static void DrawInfoRow(string title, string content)
    {
        DebugGui.BeginRow();
        DebugGui.Text(title, TitleWidth);
        DebugGui.Text(content);
        DebugGui.EndRow();
    }

    protected static void DrawInfoRow(string title, bool value) => DrawInfoRow(title, value ? bool.TrueString : bool.FalseString);

    protected static void DrawInfoRow(string title, long value) => DrawInfoRow(title, $"{value}");

    protected static void DrawInfoRow(string title, float value) => DrawInfoRow(title, InfoText.Of(value));

    protected static void DrawInfoRow(string title, double value) => DrawInfoRow(title, InfoText.Of(value));

    protected static void DrawInfoRow(string title, Vector2 value) => DrawInfoRow(title, InfoText.Of(value));

    protected static void DrawInfoRow(string title, Vector3 value) => DrawInfoRow(title, InfoText.Of(value));

    protected static void BeginSection(string heading) // close it with EndSection
    {
        DebugGui.Text($"<b>{heading}</b>");
        DebugGui.BeginBox();
    }

    protected static void EndSection() => DebugGui.EndBox();

    protected static bool? DrawSwitch() // true or false when a button is pressed, otherwise null
    {
        DebugGui.BeginRow();
        // The result is kept until both buttons and the end of the row are drawn; returning at the
        // first press would leave the row open. If both reported a press, Disable would win.
        bool? wish = DebugGui.Button("Enable", height: 30) ? true : null;
        if (DebugGui.Button("Disable", height: 30))
            wish = false;
        DebugGui.EndRow();
        return wish;
    }

    protected static string FormatByteSize(long byteLength) => InfoText.Bytes(byteLength);
}
