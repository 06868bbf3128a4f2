/*
 * Fixes the results of static helpers for versions, texts and paths with tables of inputs and
 * expected values.
 */
namespace Brevonet.Tests.Tools;

public sealed class StringToolsTests
{
    /// <summary>
    /// True means that b is older than a. Pieces count as numbers, so 1.10.1 is newer than 1.2; an
    /// empty version is older, and a missing piece equals zero.
    /// </summary>
    [Theory]
    [InlineData("1.2.0", "1.10", false)]
    [InlineData("1.10.1", "1.2", true)]
    [InlineData("1.0", "", true)]
    [InlineData("1.0", "1.0.0", false)]
    public void Versions_are_compared_piece_by_piece(string a, string b, bool isOlder) => Assert.Equal(isOlder, StringTools.isNeedUpdata(a, b));

    /// <summary>
    /// The number picks the separator to cut at, counted from zero. One that is too high means the
    /// last separator, a negative one leaves the text whole.
    /// </summary>
    [Theory]
    [InlineData('_', 0, "a")]
    [InlineData('_', 1, "a_b")]
    [InlineData('_', 5, "a_b")]
    [InlineData('_', -1, "a_b_c")]
    [InlineData('#', 0, "a_b_c")]
    public void Text_before_a_separator(char separator, int number, string expected) =>
        Assert.Equal(expected, StringTools.SubstringIndexOf("a_b_c", separator, number));

    [Theory]
    [InlineData("{1}-{0}", "y-x")]
    [InlineData("{2}", "{2}")]
    public void Placeholders_are_counted_from_zero(string text, string expected) => Assert.Equal(expected, StringTools.Format(text, "x", "y", "z"));

    /// <summary>
    /// Without a slash GetExName and GetFileName give null, even for "name.txt", while RemoveExName
    /// still cuts the ending.
    /// </summary>
    [Theory]
    [InlineData("a/b/name.txt", "txt", "name.txt", "a/b/name")]
    [InlineData("name.txt", null, null, "name")]
    [InlineData("name", null, null, "name")]
    public void Pieces_of_a_path(string path, string? ending, string? file, string withoutEnding)
    {
        Assert.Equal(ending, FilePathHelper.GetExName(path));
        Assert.Equal(file, FilePathHelper.GetFileName(path));
        Assert.Equal(withoutEnding, FilePathHelper.RemoveExName(path));
    }
}
