/*
 * Checks that SlotRow puts a toy behind the last one of its kind, and that undo follows the order
 * of insertion, not the order in the row.
 */
namespace Ternalis.Tests.Match;

/// <summary>Toys are strings; the first letter is the kind.</summary>
public sealed class SlotRowTests
{
    private readonly SlotRow<string> _row = new(thing => thing[..1]);

    [Theory]
    [InlineData("A1 B1 C1", "A1 B1 C1")]
    [InlineData("A1 B1 A2", "A1 A2 B1")]
    [InlineData("A1 B1 C1 B2 A2", "A1 A2 B1 B2 C1")]
    public void Equal_toys_stay_together_in_the_row(string inserted, string expected)
    {
        Insert(inserted);

        Assert.Equal(expected, string.Join(' ', _row.Items));
    }

    [Fact]
    public void Undo_skips_toys_that_were_matched()
    {
        Insert("A1 B1 C1 B2 B3");

        Assert.Equal(["B1", "B2", "B3"], _row.TakeKind("B"));

        // B2 and B3 came last but are gone, so undo goes on with C1. Asking for three yields the
        // two that remain.
        Assert.Equal(["A1", "C1"], _row.Latest(3));
        Assert.Equal("C1", _row.TakeLatest());
        Assert.Equal("A1", _row.TakeLatest());
        Assert.Null(_row.TakeLatest());
    }

    private void Insert(string things)
    {
        foreach (var thing in things.Split(' '))
            _row.Insert(thing);
    }
}
