namespace VyrSDK;

public enum UseReportType
{
    OldReport, // flat events
    NewReport, // events with properties
    ALL,
}
