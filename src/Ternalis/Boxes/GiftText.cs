namespace Ternalis.UI;

/// <summary>How much of a thing a reward brings.</summary>
internal static class GiftText
{
    /// <summary>Lives are given without limit for some minutes.</summary>
    public static string Of(int[] gift) => gift[0] == (int)PropType.HP ? $"{gift[1]}m" : $"{gift[1]}";
}
