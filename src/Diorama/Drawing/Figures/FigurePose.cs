/*
 * Packs a figure's placement, tint and surface into five vectors, which Crowd copies to its buffer
 * unchanged. The order of the fields therefore has to match the attributes that Crowd declares.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Diorama.Drawing.Figures;

/// <summary>The data that differs between figures with one model and material, in the GPU's format.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly struct FigurePose(in Matrix4x4 place, Vector4 tint, Vector4 surface)
{
    /// <summary>
    /// Five vectors of 16 bytes; Crowd uses it as the distance between poses.
    /// </summary>
    public const int Size = 80;

    /// <summary>
    /// Each vector is a matrix column, whose dot product with (x, y, z, 1) gives one world
    /// coordinate. The fourth column is omitted.
    /// </summary>
    private readonly Vector4 _placeX = new(place.M11, place.M21, place.M31, place.M41);
    private readonly Vector4 _placeY = new(place.M12, place.M22, place.M32, place.M42);
    private readonly Vector4 _placeZ = new(place.M13, place.M23, place.M33, place.M43);
    private readonly Vector4 _tint = tint;
    private readonly Vector4 _surface = surface;

    public bool Equals(in FigurePose other) =>
        _placeX == other._placeX && _placeY == other._placeY && _placeZ == other._placeZ && _tint == other._tint && _surface == other._surface;
}
