namespace Ternalis;

/// <summary>The player at a place of a rank list.</summary>
public sealed class RankExtendedData
{
    public string avatar = "";
    public string nick = "";
    public string uid = "";
}
