namespace Diorama.Drawing;

public static class Quality
{
    /// <summary>Chosen automatically until it is set. Changes apply from the next frame.</summary>
    public static QualityLevel Level
    {
        get => Session.Current.Scenery.Quality;
        set
        {
            var scenery = Session.Current.Scenery;
            (scenery.Quality, scenery.IsQualityChosen) = (value, true);
        }
    }

    /// <summary>Samples per pixel for antialiasing.</summary>
    public static int Samples => Settings.Samples;

    public static int ShadowSize => Settings.SunSize;

    /// <summary>Size of the 3D picture relative to the view.</summary>
    public static float Scale => Settings.WorldScale;

    private static QualitySettings Settings => QualitySettings.Of(Level);
}
