namespace Ternalis.Tests.Shop;

public sealed class PaidOrdersTests
{
    [Theory]
    [InlineData("1 2 3", "1", "2 3")]
    // With three computers, the newer copy may only have the last order.
    [InlineData("1 2", "2", "1")]
    // The first order has already dropped out of a full list.
    [InlineData("1 2 3", "2 11 12 13 14 15 16 17 18 19 20 21 22 23 24 25 26 27 28 29", "3")]
    public void Orders_that_a_newer_copy_lacks_are_found(string here, string newer, string missing) =>
        Assert.Equal(missing.Split(' '), PaidOrders.FindMissing([.. here.Split(' ')], [.. newer.Split(' ')]));
}
