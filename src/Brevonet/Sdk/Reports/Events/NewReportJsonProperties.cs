namespace VyrSDK.NewReport.JsonProperties;

/// <summary>An analytics event. The type's name is the event's name.</summary>
public interface NewReportJsonProperties
{
    string? game_name { get; set; }

    /// <summary>Clears all properties except the game.</summary>
    void ClearProperties();

    string GetEventKey();

    /// <summary>Empty if no property is set.</summary>
    string ToJson();
}
