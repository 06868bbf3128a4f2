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
}
