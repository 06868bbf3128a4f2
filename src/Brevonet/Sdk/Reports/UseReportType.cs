namespace VyrSDK;

/// <summary>Flat events, events with properties, or both.</summary>
public enum UseReportType
{
    OldReport,
    NewReport,
    ALL,
}
