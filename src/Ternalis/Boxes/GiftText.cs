namespace Ternalis.UI;

/// <summary>How much of a thing a reward brings.</summary>
internal static class GiftText
{
    /// <summary>Lives are given without limit for some minutes.</summary>
    public static string Of(int[] gift) => gift[0] == (int)PropType.HP ? Minutes(gift[1]) : Texts.Number(gift[1]);

    public static string Minutes(int count) => count < 60 ? TimeUtil.Length("Time.Minutes", count) : GameHelper.ConvertSecondToDateString(count * 60);

    public static string Hours(int count) => TimeUtil.Length("Time.Hours", count);

    public static string Times(int count) => $"x{Texts.Number(count)}";
}
