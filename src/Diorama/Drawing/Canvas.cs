using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Drawing;

/// <summary>Draws UI nodes. Coordinates are local to the node, with (0, 0) at its pivot.</summary>
internal abstract class Canvas
{
    public abstract void Place(in Matrix4x4 place, float opacity, Look look); // of all following calls; leads to UI units of the view

    // The fill is the visible part of a ring or round panel; straight bars use a smaller area instead. The hole is not drawn.
    public abstract void Panel(Area area, PanelLook look, Rgba tint, PictureFill fill, Area? hole = null);

    public abstract void Picture(Area area, Sprite sprite, Rgba tint, PictureFill fill, Area? hole = null);

    // All shadows come first, then all outlines, then the faces, so that no outline covers a neighbour.
    public abstract void Text(GlyphRun run);

    public abstract void PushClip(Area area); // for everything up to PopClip; rotated and scaled like the node
    public abstract void PopClip();

    public abstract void BeginMask(); // what follows is invisible and defines a mask
    public abstract void EndMask(); // what follows shows only inside this mask and the enclosing ones, up to PopMask
    public abstract void PopMask();

    public abstract bool IsOutside { set; } // inverts the masks for the following calls

    public abstract void Nodes(Node branch); // the figures and particles of a 3D branch, but no UI nodes inside it
}
