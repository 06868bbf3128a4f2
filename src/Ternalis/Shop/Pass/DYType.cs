namespace Ternalis;

/// <summary>Subscriptions, with their ids in <see cref="IapConfig"/>.</summary>
public enum DYType
{
    None = 0,
    Week_DY = 1014,
    Moon_DY = 1015,
    Year_DY = 1016,
}
