using Brevonet;

namespace Ternalis;

/// <summary>The server's answer to the question for a rank list.</summary>
public sealed class GetRankResponseData : IResponseData
{
    public RankPage data = new();
}
