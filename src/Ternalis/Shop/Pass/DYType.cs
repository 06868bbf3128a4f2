namespace Ternalis;

public enum DYType // ids in IapConfig
{
    None = 0,
    Week_DY = 1014,
    Moon_DY = 1015,
    Year_DY = 1016,
}
