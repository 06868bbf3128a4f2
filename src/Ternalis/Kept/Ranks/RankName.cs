namespace Ternalis;

public static class RankName // of the lists on the rank server
{
    public static string TotalList => "TotalList";

    public static string Daily => "Daily";

    public static string WeekList => "WeekList";
}
