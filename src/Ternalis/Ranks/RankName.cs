namespace Ternalis;

/// <summary>Names of the lists on the rank server.</summary>
public static class RankName
{
    public static string TotalList => "TotalList";

    public static string Daily => "Daily";

    public static string WeekList => "WeekList";
}
