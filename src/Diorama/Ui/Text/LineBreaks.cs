namespace Diorama.Ui;

internal static class LineBreaks
{
    private const string NeverFirst = "!%),.:;?]}¢°’”‰′″℃、。々〉》」』】〕〗〞︰︱︳﹐﹑﹒﹔﹕﹖﹗﹚﹜！＂％＇），．：；？］｜｝～ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶー・";
    private const string NeverLast = "([{£¥‘“〈《「『【〔〖〝﹙﹛（［｛￡￥$＄";

    // In French these follow a space, but must not start a line.
    private const string AfterSpace = "!?:;»%€";

    // Japanese texts contain kana. Two neighbouring ideographs belong to one word there; in Chinese they don't.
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

    // Japanese words start with an ideograph or katakana and end in hiragana; "を" ends a phrase, even within a long run of hiragana. Numbers stay
    // with the following unit.
    private static bool IsOneWord(int left, int right) =>
        left != 'を' && IsHiragana(right) && (IsHiragana(left) || IsKatakana(left) || IsIdeograph(left)) || IsKatakana(left) && IsKatakana(right) || left is >= '0' and <= '9';

    private static bool IsHiragana(int character) => character is >= 0x3041 and <= 0x3096;

    private static bool IsKatakana(int character) => character is >= 0x30A1 and <= 0x30FA or 'ー';

    private static bool IsIdeograph(int character) => character is >= 0x4E00 and <= 0x9FFF;

    // Chinese and Japanese, which are written without spaces. Korean uses spaces.
    private static bool IsWide(int character) =>
        character is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFF9F or >= 0x20000 and <= 0x3FFFF;

    private static bool Is(string set, int character) => character < 0x10000 && set.Contains((char)character);
}
