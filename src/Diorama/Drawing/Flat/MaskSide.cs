namespace Diorama.Drawing.Flat;

/// <param name="Mask">Null: nothing is cut.</param>
/// <param name="IsOutside">Only what lies outside the mask shows, not what lies in it.</param>
internal readonly record struct MaskSide(Mask? Mask, bool IsOutside);
