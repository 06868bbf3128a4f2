namespace Ternalis;

/// <summary>The server's rank list. Also stored in the save file.</summary>
public sealed class GetRankResponseData
{
    public int code;
    public string msg = "";
    public RankPage data = new();
}
