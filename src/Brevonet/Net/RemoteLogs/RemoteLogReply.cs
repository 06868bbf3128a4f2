namespace Brevonet;

// Both fields are strings.
public sealed class RemoteLogReply
{
    /// <summary>"0" with an empty <see cref="msg"/> means success.</summary>
    public string code = "";

    public string msg = "";
}
