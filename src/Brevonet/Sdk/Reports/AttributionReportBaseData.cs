namespace VyrSDK;

/// <summary>An event that tells where players come from. Games derive their own, with public fields; its name is that of its type.</summary>
public abstract class AttributionReportBaseData
{
    public bool att = true;

    public string GetEventKey() => GetType().Name;
}
