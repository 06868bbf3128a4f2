using System.Numerics;

namespace Diorama.Drawing.Figures;

/// <summary>Converts sRGB colours to linear light, which can be added and multiplied.</summary>
internal static class Light
{
    public static Vector4 Of(Rgba color) => new(Of(color.R), Of(color.G), Of(color.B), color.A);

    public static Vector3 StrengthOf(Rgba color) => new Vector3(Of(color.R), Of(color.G), Of(color.B)) * color.A; // for lamps

    private static float Of(float share) => share <= 0.04045f ? share / 12.92f : MathF.Pow((share + 0.055f) / 1.055f, 2.4f);
}
