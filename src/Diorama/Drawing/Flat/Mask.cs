namespace Diorama.Drawing.Flat;

/// <summary>The shape of a picture, to which other drawings are clipped.</summary>
internal sealed class Mask(int index)
{
    public int Index => index; // among the masks of this frame
    public List<FlatBatch> Batches { get; } = []; // draw the shape
}
