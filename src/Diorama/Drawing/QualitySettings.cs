namespace Diorama.Drawing;

/// <summary>What a level of quality means.</summary>
/// <param name="Samples">Of each pixel, for clean edges.</param>
/// <param name="ShadeScale">Size of the map of soft shadows to that of the picture; 0: round shadows without such a map.</param>
/// <param name="WorldScale">Size of the 3D picture to that of the view.</param>
internal sealed record QualitySettings(int Samples, float ShadeScale, int SunSize, float WorldScale)
{
    /// <summary>For machines that draw on the processor: simpler models, round shadows.</summary>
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

    /// <summary>What a GPU of this name draws fluently.</summary>
    public static QualityLevel Guess(string gpu)
    {
        string[] software = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];
        if (software.Any(name => gpu.Contains(name, StringComparison.OrdinalIgnoreCase)))
            return QualityLevel.Low;
        return gpu.Contains("Intel", StringComparison.OrdinalIgnoreCase) && !gpu.Contains("Arc", StringComparison.Ordinal) ? QualityLevel.Medium : QualityLevel.High;
    }
}
