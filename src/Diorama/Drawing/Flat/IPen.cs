namespace Diorama.Drawing.Flat;

/// <summary>Gives the points of a shape what the GPU needs to fill it.</summary>
internal interface IPen<T> where T : unmanaged
{
    T At(FlatPoint point);
}
