using Brevonet.Console;
using Diorama.Bodies;

namespace Ternalis;

internal static class LayerCollisions
{
    private const int Layers = 32;

    // Pairs like "8,9_9,9" don't collide; all other layers do. Incomplete pairs are skipped, and invalid numbers count as layer 0.
    public static void Apply(string? pairs)
    {
        // Reset all pairs first, because an earlier game in this process may have changed them.
        for (var a = 0; a < Layers; a++)
            for (var b = a; b < Layers; b++)
                Physics.SetCollides(a, b, true);
        NLogger.Log(pairs ?? "");
        foreach (var pair in (pairs ?? "").Split('_'))
            if (pair.Split(',') is [var first, var second, ..])
                Physics.SetCollides(LayerOf(first), LayerOf(second), false);
    }

    private static int LayerOf(string text) => int.TryParse(text, out var layer) && layer is >= 0 and < Layers ? layer : 0;
}
