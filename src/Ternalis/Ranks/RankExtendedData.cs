namespace Ternalis;

/// <summary>Who holds a place in a rank list.</summary>
public sealed class RankExtendedData
{
    public string avatar = "";
    public string nick = "";
    public string uid = "";
}
