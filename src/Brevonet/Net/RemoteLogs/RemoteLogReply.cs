namespace Brevonet;

/// <summary>Both are texts.</summary>
public sealed class RemoteLogReply
{
    /// <summary>"0", with an empty <see cref="msg"/>: the lines have arrived.</summary>
    public string code = "";

    public string msg = "";
}
