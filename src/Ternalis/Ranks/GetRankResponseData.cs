/*
 * Holds a page of a rank list with its code and message.
 */
namespace Ternalis;

public sealed class GetRankResponseData
{
    public int code;
    public string msg = "";
    public RankPage data = new();
}
