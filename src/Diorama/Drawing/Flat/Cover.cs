using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Flat;

// A picture or colour that fills the whole view, and is extended beyond it in a wider window. Without a picture, it is a plain colour.
// The area is local to the node, whose place is in UI units from the middle of the view.
internal readonly record struct Cover(Sprite? Picture, Area Area, Matrix4x4 Place, Rgba Color)
{
    public bool IsSolid => Color.A > 0.999f;
}
