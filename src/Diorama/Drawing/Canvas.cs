using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Drawing;

/// <summary>Draws UI nodes. Coordinates are local to the node, with (0, 0) at its pivot.</summary>
internal abstract class Canvas
{
    /// <summary>Sets the transform (UI units of the view), opacity and look of all following calls.</summary>
    public abstract void Place(in Matrix4x4 place, float opacity, Look look);

    /// <param name="fill">The visible part of a ring (<see cref="PanelLook.Stroke"/>) or round panel. Straight bars use a smaller area instead.</param>
    /// <param name="hole">This area is not drawn.</param>
    public abstract void Panel(Area area, PanelLook look, Rgba tint, PictureFill fill, Area? hole = null);

    /// <param name="fill">The visible part of the picture.</param>
    /// <param name="hole">This area, in the coordinates of <paramref name="area"/>, is not drawn.</param>
    public abstract void Picture(Area area, Sprite sprite, Rgba tint, PictureFill fill, Area? hole = null);

    /// <summary>Draws the shadows of all glyphs, then all outlines, then the faces, so that no outline covers a neighbour.</summary>
    public abstract void Text(GlyphRun run);

    /// <summary>Clips everything up to the matching <see cref="PopClip"/> to an area, rotated and scaled like the node.</summary>
    public abstract void PushClip(Area area);

    public abstract void PopClip();

    /// <summary>Everything up to <see cref="EndMask"/> is invisible and defines a mask.</summary>
    public abstract void BeginMask();

    /// <summary>Everything up to the matching <see cref="PopMask"/> shows only inside this mask and the enclosing ones.</summary>
    public abstract void EndMask();

    public abstract void PopMask();

    /// <summary>Inverts the masks for the following calls: things show only outside.</summary>
    public abstract bool IsOutside { set; }

    /// <summary>Draws the figures and particles of a 3D branch below a UI node, but no UI nodes inside it.</summary>
    public abstract void Nodes(Node branch);
}
