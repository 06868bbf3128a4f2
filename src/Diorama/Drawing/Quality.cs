namespace Diorama.Drawing;

public static class Quality
{
    public static QualityLevel Level // chosen automatically until it is set
    {
        get => Session.Current.Scenery.Quality;
        set
        {
            var scenery = Session.Current.Scenery;
            (scenery.Quality, scenery.IsQualityChosen) = (value, true);
        }
    }

    public static int Samples => Settings.Samples; // per pixel, for antialiasing
    public static int ShadowSize => Settings.SunSize;
    public static float Scale => Settings.WorldScale; // size of the 3D picture relative to the view

    private static QualitySettings Settings => QualitySettings.Of(Level);
}
