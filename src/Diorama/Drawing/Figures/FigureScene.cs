using System.Numerics;

namespace Diorama.Drawing.Figures;

/// <summary>What the shader of figures needs to know of everything around them.</summary>
/// <param name="Size">Of the picture, in pixels.</param>
/// <param name="ShadeMap">For soft shadows.</param>
/// <param name="Sun">For shadows straight from the sun's map.</param>
/// <param name="Sky">The same for light from one part of the sky.</param>
internal readonly record struct FigureScene(
    Matrix4x4 ToScreen, Vector3 Eye, LightSet Light, Vector2 Size = default, uint ShadeMap = 0, Vector4 ShadeDistance = default, float ShadeScale = 1, SunMap? Sun = null, SunMap? Sky = null)
{
    /// <summary>Cuts figures that stand in the UI below a mask; 0: there is none.</summary>
    public uint MaskMap { get; init; }

    /// <inheritdoc cref="Flat.MaskSide.IsOutside"/>
    public bool IsOutside { get; init; }
}
