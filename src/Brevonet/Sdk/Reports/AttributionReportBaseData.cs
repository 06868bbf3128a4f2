namespace VyrSDK;

/// <summary>An event about the source of new players. Games derive their own events with public fields; the type's name is the event's name.</summary>
public abstract class AttributionReportBaseData
{
    public bool att = true;

    public string GetEventKey() => GetType().Name;
}
