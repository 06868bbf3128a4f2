/*
 * Tests arithmetic on large amounts, which BigToString reads as hundredths, and on decimal
 * factors. The expected values show where digits are cut off and where binary rounding must not
 * show through.
 */
using System.Numerics;

namespace Brevonet.Tests.Tools;

public sealed class BigNumTests
{
    /// <summary>
    /// 12345 means 123.45 and is cut to three digits, "123". 100000 means 1000.00 and becomes
    /// "1.00K".
    /// </summary>
    [Theory]
    [InlineData("0", "0")]
    [InlineData("5", "0.05")]
    [InlineData("120", "1.20")]
    [InlineData("1200", "12")]
    [InlineData("1250", "12.5")]
    [InlineData("12345", "123")]
    [InlineData("100000", "1.00K")]
    [InlineData("12345600", "123K")]
    [InlineData("123456789", "1.23M")]
    [InlineData("100000000000000000000", "1.00T")]
    public void Amounts_as_text(string amount, string text)
    {
        using var game = new TestGame();
        BigNumExtension.SetBigNumSymbol([new(3, "K"), new(6, "M"), new(9, "B"), new(12, "T")]);
        Assert.Equal(text, BigInteger.Parse(amount).BigToString());
    }

    /// <summary>
    /// Results are cut, not rounded: 7 × 0.5 gives 3. The factor is cut as well: 20000 × 0.00009
    /// would be 1.8, but the 0 shows that nothing below 0.0001 counts.
    /// </summary>
    [Theory]
    [InlineData(1000, 1.5f, 1500)]
    [InlineData(7, 0.5f, 3)]
    [InlineData(100, -2.5f, -250)]
    [InlineData(1, 12345678f, 12345680)]
    [InlineData(20000, 0.0001f, 2)]
    [InlineData(20000, 0.00009f, 0)]
    public void Factors_are_multiplied_as_exact_decimals(int amount, float factor, int result) => Assert.Equal(result, new BigInteger(amount).MulityWithFloat(factor));

    [Theory]
    [InlineData(1e23, "100000000000000000000000")]
    [InlineData(0.00001, "0")]
    public void Large_factors_keep_their_digits(double factor, string result) => Assert.Equal(BigInteger.Parse(result), BigInteger.One.MulityWithFloat(factor));

    /// <summary>
    /// Plain double arithmetic gives 0.30000000000000004 for 0.1 × 3, which would fail here.
    /// </summary>
    [Theory]
    [InlineData(0.1, 3, 0.3, -2.9)]
    [InlineData(1e20, 1e20, 1e40, 0)]
    [InlineData(1e-20, 1e-20, 1e-40, 0)]
    [InlineData(0.3, 0.1, 0.03, 0.2)]
    [InlineData(double.PositiveInfinity, 2, double.PositiveInfinity, double.PositiveInfinity)]
    public void Products_and_differences_are_exact_in_decimal(double a, double b, double product, double difference) =>
        Assert.Equal((product, difference), (BigNumExtension.MultiplyFloat(a, b), BigNumExtension.ReductDouble(a, b)));

    [Theory]
    [InlineData(50, 200, 0.25f)]
    [InlineData(90000, 3, 30000f)]
    [InlineData(0, 3, 0f)]
    public void Shares_of_amounts(int a, int b, float share) => Assert.Equal(share, new BigInteger(a).Division(new BigInteger(b)), tolerance: share / 1e5f);

    [Fact]
    public void Boosts_count_for_the_time_they_overlap()
    {
        // 100 seconds at 10 give 1000. The boost overlaps for 50 of them, and a multiple of 10000
        // adds the same gain again: 500 more.
        Assert.Equal(1500, BigNumExtension.OfflineGain(0, 100, 10, [new OfflineAdd { starTime = 50, endTime = 150, multiple = 10000 }]));
        // The power applies to the amount, not to its hundredths: 100.00 to the power of 1.5 is
        // 1000.00, stored as 100000.
        Assert.Equal(100000, new BigInteger(10000).Pow(1.5f));
    }
}
