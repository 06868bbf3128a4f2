/*
 * Parses one term of a condition into its type and up to two numbers, which MoudleManager checks
 * against the level and its counts.
 */
using System.Globalization;

namespace Ternalis;

/// <summary>A term of a condition in <see cref="BannerMoudleAConfig"/>: "0", "-1", "[2;3]", "[3;20;6]".</summary>
public readonly record struct EvCondit(int mType, int mValue_1 = 0, int mValue_2 = 0)
{
    public const int Never = -1;
    public const int Always = 0;

    public const int AboveLevel = 1; // [1;level]
    public const int EveryNth = 2; // [2;times]
    public const int EveryNthAboveLevel = 3; // [3;level;times]

    public static EvCondit? Parse(string term)
    {
        // HideVideoBtn overrides the text, so even "0" becomes Never.
        if (term is "" or "-1" || GameHelper.HideVideoBtn)
            return new(Never);
        if (term == "0")
            return new(Always);
        // "[3;20;6]" gives 3, 20 and 6. An unreadable number becomes -1, so "[x;3]" has the type
        // Never.
        int[] numbers = [.. term.Trim('[', ']').Split(';').Select(static number => int.TryParse(number, CultureInfo.InvariantCulture, out var value) ? value : Never)];
        return numbers switch
        {
            [var type, var first] => new(type, first),
            [var type, var first, var second] => new(type, first, second),
            _ => null, // invalid terms are ignored
        };
    }
}
