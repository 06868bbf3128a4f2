namespace Ternalis;

/// <summary>A page of a rank list, with the player's own score and place.</summary>
public sealed class RankPage
{
    public int category;
    public string name = "";
    public int page;
    public int count;
    public int score;
    public int no;
    public int offset;
    public List<RankStruct> list = [];
}
