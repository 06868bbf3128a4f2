namespace VyrSDK.NewReport.JsonProperties;

/// <summary>An event of the analytics: its name is that of its type.</summary>
public interface NewReportJsonProperties
{
    /// <summary>The game that reports it.</summary>
    string? game_name { get; set; }

    /// <summary>Forgets all but the game.</summary>
    void ClearProperties();

    string GetEventKey();

    /// <summary>Empty when there is nothing to say.</summary>
    string ToJson();
}
