namespace Diorama.Drawing.Flat;

// Without a mask, nothing is cut off. Outside shows only what lies outside the mask.
internal readonly record struct MaskSide(Mask? Mask, bool IsOutside);
