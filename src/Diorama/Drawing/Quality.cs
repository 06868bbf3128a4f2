namespace Diorama.Drawing;

public static class Quality
{
    /// <summary>At the start what the GPU is thought to draw fluently; a change shows in the next frame.</summary>
    public static QualityLevel Level
    {
        get => Session.Current.Scenery.Quality;
        set => Session.Current.Scenery.Quality = value;
    }
}
