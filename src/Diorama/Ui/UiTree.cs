using System.Numerics;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>The layers and everything on them: rectangles, order, and the way of pointers and keys.</summary>
internal sealed class UiTree : IDisposable
{
    /// <summary>The node that would take a pointer there. <see cref="Touch.OverUi"/> is true where there is one.</summary>
    public UiNode? At(Vector2 screen) => null;

    /// <summary>Sends this frame's touches and wheel to the nodes below them.</summary>
    public void RouteInput() { }

    /// <summary>Offers a key to the text field that has the focus. True: it took the key, nobody else hears of it.</summary>
    public bool TakeKey(KeyEvent key) => false;

    /// <summary>Text typed since the last frame, for the same field.</summary>
    public void TakeText(string text) { }

    /// <summary>Flings, springs, blinking cursors: everything that moves on real time.</summary>
    public void Update(float realDelta) { }

    /// <summary>Brings all dirty rectangles and list rows up to date.</summary>
    public void Layout() { }

    public GlyphAtlas Glyphs { get; } = new();

    /// <summary>Draws all visible nodes in the order in which they lie on each other.</summary>
    public void Paint(Canvas canvas) { }

    /// <summary>Null when a tap on the node's middle reaches it, else what hides or covers it.</summary>
    public string? WhyNotTappable(UiNode node) => null;

    /// <summary>The visible tree below a node, or all of it, as text: names, kinds, texts, rectangles and pages.</summary>
    public string Dump(Node? from) => "";

    /// <summary>All texts on the screen, in the order in which they are drawn.</summary>
    public IReadOnlyList<string> Texts() => [];

    public void Dispose() { }
}
