using System.Numerics;
using Diorama.Drawing;
using Diorama.Inputs;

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

    /// <summary>Draws all visible nodes in the order in which they lie on each other.</summary>
    public void Paint(Canvas canvas) { }

    public void Dispose() { }
}
