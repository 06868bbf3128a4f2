/*
 * One page of a rank list; its rows are RankStruct objects.
 */
namespace Ternalis;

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
