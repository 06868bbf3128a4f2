namespace Ternalis;

/// <summary>Festivals, with their ids in <see cref="ActivityConfig"/>.</summary>
public enum ActivityCategory
{
    Spring = 1001,
}
