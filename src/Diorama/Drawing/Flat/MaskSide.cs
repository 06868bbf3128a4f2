namespace Diorama.Drawing.Flat;

/// <param name="Mask">Null: no clipping.</param>
/// <param name="IsOutside">Shows only what lies outside the mask.</param>
internal readonly record struct MaskSide(Mask? Mask, bool IsOutside);
