namespace Diorama.Tools;

/// <summary>GPU resources that are not assets. Only for the main thread.</summary>
internal static class Living
{
    public static HashSet<ILoaded> OnGpu { get; } = [];
}
