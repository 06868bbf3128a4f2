namespace Ternalis;

// Festivals, with their ids in ActivityConfig.
public enum ActivityCategory
{
    Spring = 1001,
}
