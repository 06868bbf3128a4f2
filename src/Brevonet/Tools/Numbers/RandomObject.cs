namespace Brevonet;

/// <summary>An item with a weight: a higher weight makes it more likely to be picked.</summary>
public class RandomObject
{
    public int Weight { get; set; }
}
