/*
 * Packs a vertex when it is constructed: the position stays in floats, uv becomes half floats, and
 * the rest becomes 16-bit fractions that the properties turn back into floats. The order and size
 * of the fields are the GPU's format.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Diorama.Drawing;

/// <summary>A vertex of a model in the GPU's format, 32 bytes.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly struct ModelVertex(Vector3 position, Vector3 normal, Vector2 uv, Vector3 color, float roughness = 0.35f)
{
    public readonly Vector3 Position = position;
    private readonly Half _u = (Half)uv.X, _v = (Half)uv.Y;
    /// <summary>
    /// The fourth short fills the normal up to 8 bytes, so the colour starts at byte 24.
    /// </summary>
    private readonly short _normalX = Signed(normal.X), _normalY = Signed(normal.Y), _normalZ = Signed(normal.Z), _unused;
    private readonly ushort _red = Share(color.X), _green = Share(color.Y), _blue = Share(color.Z), _roughness = Share(roughness);

    public Vector3 Normal => new Vector3(_normalX, _normalY, _normalZ) / short.MaxValue;

    public Vector3 Color => new Vector3(_red, _green, _blue) / ushort.MaxValue; // linear light, not sRGB

    public float Roughness => (float)_roughness / ushort.MaxValue;

    private static short Signed(float value) => (short)MathF.Round(Math.Clamp(value, -1, 1) * short.MaxValue);
    /// <summary>
    /// 0.35 is stored as 22937; values outside 0 to 1 are clamped, so they can't wrap around.
    /// </summary>
    private static ushort Share(float value) => (ushort)MathF.Round(Math.Clamp(value, 0, 1) * ushort.MaxValue);
}
