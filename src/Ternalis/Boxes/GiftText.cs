/*
 * Turns a reward into a short text, with IsTime deciding between a duration and a plain count.
 */
namespace Ternalis.UI;

internal static class GiftText
{
    public static string Of(Reward gift) => gift.IsTime ? Minutes(gift.Amount) : Texts.Number(gift.Count); // "20" or "1h30m"

    /// <summary>
    /// From 60 on, the minutes are passed on as seconds: 90 becomes 5400.
    /// </summary>
    private static string Minutes(int count) => count < 60 ? TimeUtil.Length("Time.Minutes", count) : GameHelper.ConvertSecondToDateString(count * 60);

    // "x20" or "1.5h"
    public static string Goods(Reward thing) => thing.IsTime ? Texts.Get("Time.Hours").Replace("XX", Texts.Number(thing.Time.TotalHours)) : Times(thing.Count);

    public static string Times(int count) => $"x{Texts.Number(count)}";
}
