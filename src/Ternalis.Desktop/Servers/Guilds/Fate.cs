namespace Ternalis.Desktop.Servers;

/// <summary>Pseudo-random numbers derived from their arguments, so nothing has to be stored.</summary>
internal static class Fate
{
    public static double Of(params ReadOnlySpan<long> what)
    {
        var mixed = 0x9E3779B97F4A7C15UL;
        foreach (var part in what)
        {
            mixed = (mixed ^ (ulong)part) * 0xBF58476D1CE4E5B9UL;
            mixed = (mixed ^ (mixed >> 29)) * 0x94D049BB133111EBUL;
            mixed ^= mixed >> 32;
        }
        return (mixed >> 11) / (double)(1UL << 53); // at least 0, less than 1
    }
}
