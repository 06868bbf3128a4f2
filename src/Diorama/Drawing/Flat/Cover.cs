using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Flat;

/// <summary>A picture or colour that fills the whole view, and is extended beyond it in a wider window.</summary>
/// <param name="Picture">Null: a plain colour.</param>
/// <param name="Area">Local to its node.</param>
/// <param name="Place">The node's transform, in UI units from the middle of the view.</param>
internal readonly record struct Cover(Sprite? Picture, Area Area, Matrix4x4 Place, Rgba Color)
{
    public bool IsSolid => Color.A > 0.999f;
}
