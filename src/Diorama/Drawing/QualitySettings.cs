namespace Diorama.Drawing;

/// <summary>The settings behind a quality level.</summary>
/// <param name="Samples">Samples per pixel for antialiasing.</param>
/// <param name="ShadeScale">Size of the soft shadow map relative to the picture. 0: simple round shadows without a map.</param>
/// <param name="WorldScale">Size of the 3D picture relative to the view.</param>
internal sealed record QualitySettings(int Samples, float ShadeScale, int SunSize, float WorldScale)
{
    /// <summary>For software GL: simpler models and round shadows.</summary>
    public bool IsLean => ShadeScale == 0;

    private static readonly QualitySettings
        Low = new(1, 0, 512, 0.8f),
        Medium = new(4, 0.5f, 1024, 1),
        High = new(4, 1, 2048, 1);

    public static QualitySettings Of(QualityLevel level) => level switch
    {
        QualityLevel.Low => Low,
        QualityLevel.Medium => Medium,
        _ => High,
    };

    /// <summary>The initial level for a GPU, by its name.</summary>
    public static QualityLevel Guess(string gpu)
    {
        string[] software = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];
        if (software.Any(name => gpu.Contains(name, StringComparison.OrdinalIgnoreCase)))
            return QualityLevel.Low;
        return gpu.Contains("Intel", StringComparison.OrdinalIgnoreCase) && !gpu.Contains("Arc", StringComparison.Ordinal) ? QualityLevel.Medium : QualityLevel.High;
    }
}
