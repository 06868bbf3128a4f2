namespace Diorama.Drawing;

// Samples are per pixel, for antialiasing. ShadeScale is the size of the soft shadow map relative to the picture, or 0 for simple round shadows.
internal sealed record QualitySettings(int Samples, float ShadeScale, int SunSize, float WorldScale)
{
    public bool IsLean => ShadeScale == 0; // for software GL: simpler models and round shadows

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

    public static QualityLevel Guess(string gpu)
    {
        string[] software = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];
        if (software.Any(name => gpu.Contains(name, StringComparison.OrdinalIgnoreCase)))
            return QualityLevel.Low;
        return gpu.Contains("Intel", StringComparison.OrdinalIgnoreCase) && !gpu.Contains("Arc", StringComparison.Ordinal) ? QualityLevel.Medium : QualityLevel.High;
    }
}
