namespace Ternalis;

/// <summary>Props bought with videos today, as they are stored.</summary>
public sealed class PropData_TurnTable
{
    public List<PropBean>? PropList;

    /// <summary>Counted from year 1.</summary>
    public int LastVideoBuyPropDay;
    public int TodayVideoBuyPropNumber;
}
