using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Flat;

/// <summary>Something that fills the whole view, so that it goes on beside it in a wider window: a veil, or the picture of a room.</summary>
/// <param name="Picture">Null: a plain colour.</param>
/// <param name="Area">In the measures of its node.</param>
/// <param name="Place">Of the node, in UI units from the middle of the view.</param>
internal readonly record struct Cover(Sprite? Picture, Area Area, Matrix4x4 Place, Rgba Color)
{
    public bool IsSolid => Color.A > 0.999f;
}
