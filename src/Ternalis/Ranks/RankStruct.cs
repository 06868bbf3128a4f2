namespace Ternalis;

/// <summary>An entry of a rank list.</summary>
public sealed class RankStruct
{
    public int no;
    public int score;
    public RankExtendedData ext = new();
}
