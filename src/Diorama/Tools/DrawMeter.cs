namespace Diorama.Tools;

/// <summary>Statistics of the last frame's drawing.</summary>
public static class DrawMeter
{
    public static bool WaitsForGpu { get; set; } // so that Milliseconds include the GPU's time; only for measuring
    public static float Milliseconds { get; internal set; }
    public static int Calls { get; internal set; }
}
