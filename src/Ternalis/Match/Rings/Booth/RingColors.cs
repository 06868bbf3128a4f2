/*
 * Gives each throw its ring colour, repeating after six: throw 7 is blue like throw 1.
 */
using Diorama;

namespace Ternalis;

internal static class RingColors
{
    public static readonly Rgba Gold = Rgba.Hex("#FFC21F");

    private static readonly Rgba[] All = [Rgba.Hex("#4CC93F"), Rgba.Hex("#2F86F2"), Rgba.Hex("#F7679F"), Rgba.Hex("#EE3A3A"), Rgba.Hex("#FF8A1E"), Rgba.Hex("#FFD02E")];

    public static Rgba Of(int number) => All[number % All.Length]; // by the number of the throw, from 0
}
