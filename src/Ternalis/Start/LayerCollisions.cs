using Diorama.Bodies;

namespace Ternalis;

/// <summary>Which layers of the scene pass through each other.</summary>
internal static class LayerCollisions
{
    /// <param name="pairs">Like "8,9_9,9". A piece without two numbers is passed over.</param>
    public static void Apply(string? pairs)
    {
        foreach (var pair in (pairs ?? "").Split('_'))
            if (pair.Split(',') is [var first, var second, ..] && int.TryParse(first, out var a) && int.TryParse(second, out var b))
                Physics.SetCollides(a, b, false);
    }
}
