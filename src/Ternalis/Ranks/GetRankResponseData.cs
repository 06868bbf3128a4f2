namespace Ternalis;

/// <summary>The server's answer to the question for a rank list. The player's record holds one, too.</summary>
public sealed class GetRankResponseData
{
    public int code;
    public string msg = "";
    public RankPage data = new();
}
