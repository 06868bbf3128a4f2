namespace Diorama.Tools.Figures;

/// <summary>What the GPU holds beside assets. Only the main thread makes and ends such things.</summary>
internal static class Living
{
    public static HashSet<ILoaded> OnGpu { get; } = [];
}
