namespace VyrSDK;

/// <summary>The player has used so many props.</summary>
public abstract class PropUseReport : AttributionReportBaseData
{
    public string game_name;
    public int useCount;

    protected PropUseReport() => game_name = GetEventKey();
}

public sealed class item_level_1 : PropUseReport;
public sealed class item_level_2 : PropUseReport;
public sealed class item_level_3 : PropUseReport;
public sealed class item_level_4 : PropUseReport;
public sealed class item_level_5 : PropUseReport;
