namespace VyrSDK.NewReport.JsonProperties;

/// <summary>An analytics event. The type's name is the event's name.</summary>
public interface NewReportJsonProperties
{
    string? game_name { get; set; }

    void ClearProperties(); // except the game's name

    string GetEventKey();

    string ToJson(); // empty if no property is set
}
