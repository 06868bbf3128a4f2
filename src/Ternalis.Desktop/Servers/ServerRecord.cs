namespace Ternalis.Desktop.Servers;

/// <summary>The stored data of the account server.</summary>
internal sealed class ServerRecord
{
    public List<LoginRecord> Logins = [];
    public List<PlayerRecord> Players = [];
}

internal sealed class LoginRecord
{
    public string UserId = "";

    /// <summary>The account type; "0" for a guest.</summary>
    public string Channel = "";

    public long Uid;

    /// <summary>
    /// True if a guest has moved to an account. His own login is deleted when the account is first used, since the answer to the move may have been
    /// lost.
    /// </summary>
    public bool IsLeft;
}

internal sealed class PlayerRecord
{
    public long Uid;
    public string Ext = "";
    public bool IsDataUploaded;

    /// <summary>Digests of the current token and of replaced ones, latest first.</summary>
    public List<string> Tokens = [];

    public Dictionary<string, DataRecord> Data = [];
}

internal sealed class DataRecord
{
    public string Text = "";
    public int Version;
}
