using System.Numerics;

namespace Diorama.Drawing.Figures;

// The inputs that are the same for all figures of a picture. ShadeMap gives soft shadows; Sun and Sky give hard ones, directly from depth maps.
internal readonly record struct FigureScene(
    Matrix4x4 ToScreen, Vector3 Eye, LightSet Light, Vector2 Size = default, uint ShadeMap = 0, Vector4 ShadeDistance = default, float ShadeScale = 1, SunMap? Sun = null, SunMap? Sky = null)
{
    public uint MaskMap { get; init; } // cuts off figures in the UI; 0: no mask
    public bool IsOutside { get; init; }
}
