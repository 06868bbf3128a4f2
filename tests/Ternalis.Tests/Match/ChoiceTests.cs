/*
 * Checks two choices made from plain collections: which toys a hint adds to those in the row, and
 * which whole groups thunder takes. Each case turns its strings into counts or a lookup and
 * compares the joined result, so the order of the chosen toys counts too.
 */
namespace Ternalis.Tests.Match;

/// <summary>Each letter is a toy of that kind. Toys in small letters can't be picked now.</summary>
public sealed class ChoiceTests
{
    [Theory]
    [InlineData("AAB", "ABBCCC", "", "A")]
    [InlineData("B", "BB", "", "BB")]
    [InlineData("", "EEFFF", "", "EE")]
    [InlineData("", "EFFFF", "", "FFF")]
    [InlineData("AAB", "ABB", "A", "BB")]
    [InlineData("AA", "aCCC", "", "")]
    [InlineData("AAB", "BBB", "", "")]
    public void A_hint_completes_what_lies_in_the_row(string row, string board, string excluded, string expected)
    {
        var inRow = row.GroupBy(kind => $"{kind}").Select(kind => KeyValuePair.Create(kind.Key, kind.Count()));

        // With AAB in the row one more A completes three, so A is expected although two B would
        // also do.
        var chosen = HintChoice.Choose(inRow, ByKind(board), char.IsUpper, [.. excluded.Select(kind => $"{kind}")]);

        Assert.Equal(expected, string.Concat(chosen));
    }

    [Theory]
    [InlineData("AAABBDDD", "", 3, "AAA")]
    [InlineData("AAABBDDD", "", 6, "AAADDD")]
    [InlineData("AAAAAADDD", "", 3, "AAA")]
    [InlineData("AAABBDDD", "A", 6, "DDD")]
    [InlineData("AABBBB", "", 3, "")]
    public void Thunder_takes_whole_groups_that_are_not_wanted(string board, string wanted, int count, string expected) =>
        Assert.Equal(expected, string.Concat(ThunderChoice.Choose(ByKind(board), [.. wanted.Select(kind => $"{kind}")], count)));

    /// <summary>
    /// Keys are upper case but the toys keep their case: aCCC has a group A whose only toy fails
    /// char.IsUpper.
    /// </summary>
    private static ILookup<string, char> ByKind(string board) => board.ToLookup(thing => $"{char.ToUpperInvariant(thing)}");
}
