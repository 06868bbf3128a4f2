namespace Diorama.Tools;

/// <summary>Statistics of the last frame's drawing.</summary>
public static class DrawMeter
{
    /// <summary>Waits for the GPU in every frame, so that <see cref="Milliseconds"/> includes its time. Only for measuring.</summary>
    public static bool WaitsForGpu { get; set; }

    public static float Milliseconds { get; internal set; }

    /// <summary>Number of draw calls.</summary>
    public static int Calls { get; internal set; }
}
