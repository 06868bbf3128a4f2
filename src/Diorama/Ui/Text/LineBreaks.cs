namespace Diorama.Ui;

/// <summary>Where a line of text may end.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "!%),.:;?]}¢°’”‰′″℃、。々〉》」』】〕〗〞︰︱︳﹐﹑﹒﹔﹕﹖﹗﹚﹜！＂％＇），．：；？］｜｝～ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶー・";
    private const string NeverLast = "([{£¥‘“〈《「『【〔〖〝﹙﹛（［｛￡￥$＄";

    // French sets a space before these, which must not begin a line.
    private const string AfterSpace = "!?:;»%€";

    /// <param name="isJapanese">The text holds kana: two ideographs side by side are one word then, and in Chinese two.</param>
    public static bool Allowed(int left, int right, int next, bool isJapanese)
    {
        if (isJapanese && IsIdeograph(right) && (IsIdeograph(left) || left is 'お' or 'ご'))
            return false;
        if (left == ' ')
            return right != ' ' && !(Is(AfterSpace, right) && (next is ' ' or 0));
        if (left is '-' or '–' or '—' or '/')
            return char.IsLetter((char)right) && left != '/';
        return (IsWide(left) || IsWide(right)) && right != ' ' && !Is(NeverFirst, right) && !Is(NeverLast, left) && !IsOneWord(left, right);
    }

    public static bool IsKana(int character) => IsHiragana(character) || IsKatakana(character);

    /// <summary>
    /// Japanese words begin with an ideograph or in katakana, and end in hiragana; "を" ends a group of words, also within a long run of hiragana.
    /// Numbers stay with what they count.
    /// </summary>
    private static bool IsOneWord(int left, int right) =>
        left != 'を' && IsHiragana(right) && (IsHiragana(left) || IsKatakana(left) || IsIdeograph(left)) || IsKatakana(left) && IsKatakana(right) || left is >= '0' and <= '9';

    private static bool IsHiragana(int character) => character is >= 0x3041 and <= 0x3096;

    private static bool IsKatakana(int character) => character is >= 0x30A1 and <= 0x30FA or 'ー';

    private static bool IsIdeograph(int character) => character is >= 0x4E00 and <= 0x9FFF;

    /// <summary>Chinese and Japanese, which are written without spaces. Korean has them.</summary>
    private static bool IsWide(int character) =>
        character is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFF9F or >= 0x20000 and <= 0x3FFFF;

    private static bool Is(string set, int character) => character < 0x10000 && set.Contains((char)character);
}
