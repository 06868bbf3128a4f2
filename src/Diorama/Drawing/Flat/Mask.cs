namespace Diorama.Drawing.Flat;

/// <summary>The shape of a picture, which cuts what is drawn in it.</summary>
/// <param name="index">The place of its map among those of the frame.</param>
internal sealed class Mask(int index)
{
    public int Index => index;

    /// <summary>Draw the shape.</summary>
    public List<FlatBatch> Batches { get; } = [];
}
