namespace Ternalis.Desktop.Servers;

internal sealed class ServerRecord
{
    public List<LoginRecord> Logins = [];
    public List<PlayerRecord> Players = [];
}

internal sealed class LoginRecord
{
    public string UserId = "";
    public string Channel = ""; // the account type; "0" for a guest
    public long Uid;

    // The guest has moved to an account. His login is kept until the account is used, since the answer to the move may have been lost.
    public bool IsLeft;
}

internal sealed class PlayerRecord
{
    public long Uid;
    public string Ext = "";
    public bool IsDataUploaded;

    public List<string> Tokens = []; // digests of the current one and of replaced ones, latest first

    public Dictionary<string, DataRecord> Data = [];
}

internal sealed class DataRecord
{
    public string Text = "";
    public int Version;
}
