namespace Diorama.Drawing.Flat;

/// <summary>Creates the vertices of a shape, for one vertex format.</summary>
internal interface IPen<T> where T : unmanaged
{
    T At(FlatPoint point);
}
