/*
 * Carries score uploads and list queries for the rank server; unless the caller changes them, both
 * address category 1 and the total list.
 */
using Brevonet;

namespace Ternalis;

public sealed class SendRankRequestData
{
    public string uid = "";
    public int category = 1;
    public string name = RankName.TotalList;
    public int score;
    public bool incr;
    public RankExtendedData ext = new();
}

public sealed class SendRankResponseData : IResponseData;

public sealed class GetRankRequestData
{
    public string uid = "";
    public int category = 1;
    public string name = RankName.TotalList;
    public int page;
    public int count;
    public int offset;
}
