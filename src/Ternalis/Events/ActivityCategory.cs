namespace Ternalis;

/// <summary>Festivals by their rows in <see cref="ActivityConfig"/>.</summary>
public enum ActivityCategory
{
    Spring = 1001,
}
