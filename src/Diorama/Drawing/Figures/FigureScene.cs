using System.Numerics;

namespace Diorama.Drawing.Figures;

/// <summary>The inputs that are the same for all figures of a picture.</summary>
internal readonly record struct FigureScene(Matrix4x4 ToScreen, Vector3 Eye, LightSet Light)
{
    // Soft shadows.
    public uint ShadeMap { get; init; } // 0: none
    public Vector4 ShadeDistance { get; init; }
    public float ShadeScale { get; init; }

    // Hard shadows, directly from depth maps.
    public Vector2 Size { get; init; } // of the picture, in pixels
    public SunMap? Sun { get; init; }
    public SunMap? Sky { get; init; }
    public bool IsGround { get; init; } // figures that cast no shadow

    public uint MaskMap { get; init; } // cuts off figures in the UI; 0: no mask
    public bool IsOutside { get; init; }
}
