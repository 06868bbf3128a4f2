using Diorama.Drawing;

namespace Diorama.Ui;

/// <summary>The layers and everything on them: rectangles, order, and the way of pointers and keys.</summary>
internal sealed class UiTree : IDisposable
{
    /// <summary>Sends this frame's touches and keys to the nodes below them.</summary>
    public void RouteInput() { }

    /// <summary>Flings, springs, blinking cursors: everything that moves on real time.</summary>
    public void Update(float realDelta) { }

    /// <summary>Brings all dirty rectangles and list rows up to date.</summary>
    public void Layout() { }

    /// <summary>Draws all visible nodes in the order in which they lie on each other.</summary>
    public void Paint(Canvas canvas) { }

    public void Dispose() { }
}
