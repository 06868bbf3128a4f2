/*
 * Calculates with and formats very large amounts, stored as BigInteger hundredths: 12.34 is 1234.
 * Factors are first turned by Written into an integer and a power of ten, so that the
 * multiplication itself is exact and just the final division cuts digits. BigToString needs the
 * symbols from SetBigNumSymbol, which are kept per session.
 */
using System.Globalization;
using System.Numerics;
using Diorama;

namespace Brevonet;

/// <summary>Amounts beyond 64 bits, as integers in hundredths. Factors count with their decimal value, which avoids rounding errors.</summary>
public static class BigNumExtension
{
    /// <summary>
    /// The decimal point counts too, so the result is "1.23", "12.3" or "123".
    /// </summary>
    private const int ShownCharacters = 4;
    private const int SmallestExponent = -4;

    private static readonly PerSession<(int StepDigits, string[] Symbols)> Units = new(() => (0, []));

    /// <param name="table">Symbols for thousands, millions …; the first key is the number of digits between two symbols.</param>
    public static void SetBigNumSymbol(IReadOnlyCollection<KeyValuePair<int, string>> table) => Units.Value = (table.First().Key, [.. table.Select(entry => entry.Value)]);

    /// <summary>
    /// Null, empty or non-integer text gives 0, and so does "12.75", unless the other overload cuts
    /// the decimals first.
    /// </summary>
    public static BigInteger GetPowByString(string? text, bool times100)
    {
        var value = BigInteger.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
        return times100 ? value * 100 : value;
    }

    /// <summary>
    /// Cuts without rounding: "12.75" becomes 12, or 1200 with times100.
    /// </summary>
    public static BigInteger GetPowByString(string? text, bool cutDecimals, bool times100) =>
        GetPowByString(cutDecimals ? text?.Split('.')[0] : text, times100);

    public static int GetDigit(this BigInteger amount) => Text(amount / 100).Length - 1; // the exponent of the integer part

    /// <summary>
    /// Seven digits are what a float holds reliably, so 0.1f counts as 0.1 and not as 0.100000001.
    /// </summary>
    public static BigInteger MulityWithFloat(this BigInteger amount, float factor) =>
        Multiply(amount, float.IsInfinity(factor) ? float.MaxValue : factor, 7);

    public static BigInteger MulityWithFloat(this BigInteger amount, double factor) =>
        Multiply(amount, double.IsInfinity(factor) ? double.MaxValue : factor, 15);

    /// <summary>
    /// Cuts the factor after seven decimals. A result of zero becomes 1, the smallest amount, even
    /// if the amount or the factor is zero.
    /// </summary>
    public static BigInteger MulityWithTest(this BigInteger amount, float factor)
    {
        var result = amount * (long)(factor * 10000000) / 10000000;
        return result.IsZero ? 1 : result;
    }

    /// <summary>
    /// Subtracts logarithms because the amounts may be far too large for a float while their ratio
    /// isn't. The signs are put back afterwards, and a zero on either side gives 0.
    /// </summary>
    public static float Division(this BigInteger a, BigInteger b) => a.IsZero || b.IsZero ? 0 : (float)Math.Exp(BigInteger.Log(BigInteger.Abs(a)) - BigInteger.Log(BigInteger.Abs(b))) * a.Sign * b.Sign;

    /// <summary>
    /// The divisor is cut to hundredths, which must not leave 0: 300 divided by 1.5 is 300 * 100 /
    /// 150 = 200.
    /// </summary>
    public static BigInteger Division(this BigInteger amount, float divisor) => amount * 100 / (long)(divisor * 100);

    /// <summary>
    /// Works on the scientific form of the integer part. For 200.00 and power 2, the mantissa is
    /// 2.00 and the exponent 2 * 2 = 4, so the result is 4 * 10^4, times 100 for hundredths.
    /// </summary>
    public static BigInteger Pow(this BigInteger amount, float power)
    {
        var digits = Text(amount / 100);
        var mantissa = float.Parse($"{digits[0]}.{digits.PadRight(3, '0')[1..3]}", CultureInfo.InvariantCulture); // about three significant digits
        var exponent = (digits.Length - 1) * (double)power;
        // The whole part of the exponent is raised as a BigInteger, which can't overflow. The
        // remaining fraction is small enough for a float.
        var whole = (int)exponent;
        return BigInteger.Pow(10, whole).MulityWithFloat((float)Math.Pow(mantissa, power) * (float)Math.Pow(10, exponent - whole)) * 100;
    }

    /// <summary>
    /// Counts the part of each boost that overlaps the offline time, and overlapping boosts add up.
    /// From 0 to 100 at rate 10, a boost from 50 to 150 with multiple 5000 adds 50 * 10 * 5000 /
    /// 10000 = 250 to the 1000. Dividing once at the end loses less to rounding.
    /// </summary>
    public static BigInteger OfflineGain(int start, int end, BigInteger rate, OfflineAdd[] boosts)
    {
        BigInteger extra = 0;
        foreach (var boost in boosts)
        {
            if (start >= boost.endTime || boost.starTime >= end)
                continue;
            if (boost.starTime >= boost.endTime)
                Log.Warn("离线增量收益结束时间不能小于开始时间");
            else
                extra += (Math.Min(end, boost.endTime) - Math.Max(start, boost.starTime)) * rate * boost.multiple;
        }
        return (end - start) * rate + extra / 10000;
    }

    public static string BigToString(this BigInteger amount)
    {
        var (step, symbols) = Units.Value;
        if (symbols.Length == 0)
        {
            CLog.Warning("大数据表未配置");
            return "";
        }
        if (amount.IsZero)
            return "0";

        var text = Text(amount);
        var symbol = "";
        // Padding to three digits gives small amounts a leading zero: 5 becomes "005" and then
        // "0.05".
        var number = text.PadLeft(3, '0').Insert(Math.Max(text.Length, 3) - 2, ".");
        if (step + 2 < text.Length)
        {
            // With a step of 3, 123456789 has the integer part 1234567, so there are two groups,
            // the second symbol is used and the number becomes "1.234567".
            var whole = text[..^2];
            var groups = (whole.Length - 1) / step;
            symbol = symbols[Math.Min(groups, symbols.Length) - 1];
            number = whole.Insert(whole.Length - groups * step, ".");
        }

        // Digits are cut and not rounded: 19.99 is shown as "19.9".
        number = number[..Math.Min(number.Length, ShownCharacters)];
        // Removes decimals that are all zero, so 5.00 is shown as "5", while 1.50 stays "1.50".
        if (text.Length <= 5 && number.Contains('.') && number.TrimEnd('0').EndsWith('.'))
            number = number[..number.IndexOf('.')];
        return number.TrimEnd('.') + symbol;
    }

    public static double MultiplyFloat(double a, double b)
    {
        // NaN and infinity have no decimal form to parse, so they follow the usual floating-point
        // rules.
        if (!double.IsFinite(a) || !double.IsFinite(b))
            return a * b;
        // In decimal, so that 0.1 × 3 is exactly 0.3.
        var (x, y) = (Written(a), Written(b));
        return Value(x.Digits * y.Digits, x.Exponent + y.Exponent);
    }

    public static double ReductDouble(double a, double b)
    {
        if (!double.IsFinite(a) || !double.IsFinite(b))
            return a - b;
        // In decimal, so that 0.3 − 0.1 is exactly 0.2.
        var (x, y) = (Written(a), Written(b));
        // Both numbers are brought to the smaller exponent before subtracting: 5 - 0.25 becomes
        // 500 - 25 = 475 with exponent -2, which is 4.75.
        var exponent = Math.Min(x.Exponent, y.Exponent);
        return Value(x.Digits * BigInteger.Pow(10, x.Exponent - exponent) - y.Digits * BigInteger.Pow(10, y.Exponent - exponent), exponent);
    }

    private static string Text(BigInteger value) => value.ToString(CultureInfo.InvariantCulture);

    private static double Value(BigInteger digits, int exponent) => double.Parse($"{Text(digits)}E{exponent}", CultureInfo.InvariantCulture);

    // Converts the number's decimal form to an integer and a power of ten.
    private static (BigInteger Digits, int Exponent) Written(double value, int digits = 15)
    {
        // Very small and very large values come in E notation: "1.5E-07" has one decimal, so it
        // becomes 15 with exponent -7 - 1 = -8.
        var parts = value.ToString($"G{digits}", CultureInfo.InvariantCulture).Split('E');
        var decimals = parts[0].Contains('.') ? parts[0].Length - parts[0].IndexOf('.') - 1 : 0;
        var exponent = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 0;
        return (BigInteger.Parse(parts[0].Replace(".", ""), CultureInfo.InvariantCulture), exponent - decimals);
    }

    // Factors below 0.0001 count as 0.
    private static BigInteger Multiply(BigInteger amount, double factor, int digits)
    {
        var (written, exponent) = Written(factor, digits);
        // Compares the decimal form, because the float 0.0001 itself is slightly smaller.
        if (Text(BigInteger.Abs(written)).Length + exponent <= SmallestExponent)
            return 0;
        // Multiplies before dividing, so that no digits are lost early: 250 * 1.5 is 250 * 15 / 10
        // = 375. The division cuts towards zero.
        return exponent >= 0
            ? amount * written * BigInteger.Pow(10, exponent)
            : amount * written / BigInteger.Pow(10, -exponent);
    }
}
