using System.Numerics;

namespace Diorama.Drawing.Figures;

/// <summary>Shader inputs that are the same for all figures of a picture.</summary>
/// <param name="Size">Size of the picture in pixels.</param>
/// <param name="ShadeMap">For soft shadows.</param>
/// <param name="Sun">For hard shadows, directly from the sun's depth map.</param>
/// <param name="Sky">The same for light from one part of the sky.</param>
internal readonly record struct FigureScene(
    Matrix4x4 ToScreen, Vector3 Eye, LightSet Light, Vector2 Size = default, uint ShadeMap = 0, Vector4 ShadeDistance = default, float ShadeScale = 1, SunMap? Sun = null, SunMap? Sky = null)
{
    /// <summary>Clips figures in the UI below a mask. 0: no mask.</summary>
    public uint MaskMap { get; init; }

    /// <inheritdoc cref="Flat.MaskSide.IsOutside"/>
    public bool IsOutside { get; init; }
}
