namespace Brevonet;

/// <summary>Something that is drawn more often the more it weighs.</summary>
public class RandomObject
{
    public int Weight { get; set; }
}
