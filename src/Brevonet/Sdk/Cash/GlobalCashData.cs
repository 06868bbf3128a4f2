namespace VyrSDK;

/// <summary>Data that the bridge stores for all games of the app.</summary>
public sealed class GlobalCashData
{
    public List<string> GameIsplayed = [];
    public string lastGameName = "";
    public string dev_id = "";
}
