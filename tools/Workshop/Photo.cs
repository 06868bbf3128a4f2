using Diorama.Drawing;
using Diorama.Tools;

namespace Workshop;

/// <summary>Takes pictures of the game as a good GPU shows it, also where the processor has to draw.</summary>
internal static class Photo
{
    public static bool Take(string file)
    {
        var level = Quality.Level;
        Quality.Level = QualityLevel.High;
        var isSaved = Pilot.Shot(file);
        Quality.Level = level;
        return isSaved;
    }
}
