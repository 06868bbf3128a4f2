namespace Ternalis;

/// <summary>Props bought with videos today.</summary>
public sealed class PropData_TurnTable
{
    public List<PropBean>? PropList;

    /// <summary>Days since year 1.</summary>
    public int LastVideoBuyPropDay;
    public int TodayVideoBuyPropNumber;
}
