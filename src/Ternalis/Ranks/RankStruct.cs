/*
 * One row of a RankPage, with its place and score.
 */
namespace Ternalis;

public sealed class RankStruct
{
    public int no;
    public int score;
    public RankExtendedData ext = new();
}
