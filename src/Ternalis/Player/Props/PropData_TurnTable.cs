namespace Ternalis;

// Props bought with videos today.
public sealed class PropData_TurnTable
{
    public List<PropBean>? PropList;
    public int LastVideoBuyPropDay; // counted from year 1
    public int TodayVideoBuyPropNumber;
}
