namespace Ternalis.Desktop.Servers;

/// <summary>What the account server keeps.</summary>
internal sealed class ServerRecord
{
    public List<LoginRecord> Logins = [];
    public List<PlayerRecord> Players = [];
}

/// <summary>A way in to a player's account.</summary>
internal sealed class LoginRecord
{
    public string UserId = "";

    /// <summary>The kind of account; "0" for a tourist.</summary>
    public string Channel = "";

    public long Uid;

    /// <summary>A tourist has moved into an account. His own way in goes when the account is first used: the answer to the move may have got lost.</summary>
    public bool IsLeft;
}

internal sealed class PlayerRecord
{
    public long Uid;
    public string Ext = "";
    public bool IsDataUploaded;

    /// <summary>Digests of the login's token and of those that it replaced, the latest first.</summary>
    public List<string> Tokens = [];

    public Dictionary<string, DataRecord> Data = [];
}

internal sealed class DataRecord
{
    public string Text = "";
    public int Version;
}
