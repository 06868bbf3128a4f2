namespace Diorama.Drawing.Flat;

/// <summary>The shape of a picture, to which other drawings are clipped.</summary>
/// <param name="index">Index among the masks of this frame.</param>
internal sealed class Mask(int index)
{
    public int Index => index;

    /// <summary>The batches that draw the shape.</summary>
    public List<FlatBatch> Batches { get; } = [];
}
