namespace Diorama.Drawing;

public static class Quality
{
    /// <summary>By itself what the GPU draws fluently, until it is set. A change shows in the next frame.</summary>
    public static QualityLevel Level
    {
        get => Session.Current.Scenery.Quality;
        set
        {
            var scenery = Session.Current.Scenery;
            (scenery.Quality, scenery.IsQualityChosen) = (value, true);
        }
    }

    /// <summary>Samples of each pixel, for clean edges.</summary>
    public static int Samples => Settings.Samples;

    /// <summary>The width of the map that the sun's shadows come from.</summary>
    public static int ShadowSize => Settings.SunSize;

    /// <summary>Size of the 3D picture to that of the view.</summary>
    public static float Scale => Settings.WorldScale;

    private static QualitySettings Settings => QualitySettings.Of(Level);
}
