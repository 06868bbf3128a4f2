using Diorama.Drawing;
using Diorama.Tools;

namespace Workshop;

/// <summary>Takes pictures in high quality, even with software GL.</summary>
internal static class Photo
{
    /// <param name="hasSides">Includes what a wider window shows beside the view.</param>
    public static bool Take(string file, bool hasSides = false)
    {
        var level = Quality.Level;
        Quality.Level = QualityLevel.High;
        var isSaved = Pilot.Shot(file, hasSides);
        Quality.Level = level;
        return isSaved;
    }
}
