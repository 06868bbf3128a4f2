namespace VyrSDK;

/// <summary>What the bridge remembers for all games of the app.</summary>
public sealed class GlobalCashData
{
    public List<string> GameIsplayed = [];
    public string lastGameName = "";
    public string dev_id = "";
}
