namespace Diorama.Tools;

/// <summary>What drawing the last frame took.</summary>
public static class DrawMeter
{
    /// <summary>Waits in every frame until the GPU is done, so that <see cref="Milliseconds"/> counts its time too. For measuring only.</summary>
    public static bool WaitsForGpu { get; set; }

    public static float Milliseconds { get; internal set; }

    /// <summary>How often the GPU was asked to draw something.</summary>
    public static int Calls { get; internal set; }
}
