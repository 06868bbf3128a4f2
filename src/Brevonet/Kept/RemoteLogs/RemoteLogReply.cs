namespace Brevonet;

public sealed class RemoteLogReply
{
    public string code = ""; // "0" with an empty msg means success
    public string msg = "";
}
