using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Diorama.Drawing;

/// <summary>What UI nodes draw themselves on. Measures are those of the node, (0, 0) at its pivot.</summary>
internal abstract class Canvas
{
    /// <summary>Holds for everything that follows: the node's place in UI units of the view, its opacity along the branch, its look.</summary>
    public abstract void Place(in Matrix4x4 place, float opacity, Look look);

    /// <param name="fill">Of a ring (<see cref="PanelLook.Stroke"/>) or a round panel: the part that shows. Straight bars come with a smaller area instead.</param>
    /// <param name="hole">Left out of the drawing.</param>
    public abstract void Panel(Area area, PanelLook look, Rgba tint, PictureFill fill, Area? hole = null);

    /// <param name="fill">Which part of the picture shows.</param>
    /// <param name="hole">Left out of the drawing, in the measures of <paramref name="area"/>.</param>
    public abstract void Picture(Area area, Sprite sprite, Rgba tint, PictureFill fill, Area? hole = null);

    /// <summary>Draws the drops of all glyphs, then all outlines, then the faces, so that no outline covers a neighbour.</summary>
    public abstract void Text(GlyphRun run);

    /// <summary>Cuts everything up to the matching <see cref="PopClip"/> at the edges of an area, turned and scaled like the node.</summary>
    public abstract void PushClip(Area area);

    public abstract void PopClip();

    /// <summary>What is drawn from here to <see cref="EndMask"/> is not seen, but gives a shape.</summary>
    public abstract void BeginMask();

    /// <summary>From here to the matching <see cref="PopMask"/> things show only within the shape and those around it.</summary>
    public abstract void EndMask();

    public abstract void PopMask();

    /// <summary>Turns the masks round for what follows: things show only outside their shape.</summary>
    public abstract bool IsOutside { set; }

    /// <summary>Draws the figures and particles of a 3D branch that hangs below a UI node, without UI nodes further down.</summary>
    public abstract void Nodes(Node branch);
}
