namespace Ternalis;

/// <summary>One place of a rank list.</summary>
public sealed class RankStruct
{
    public int no;
    public int score;
    public RankExtendedData ext = new();
}
