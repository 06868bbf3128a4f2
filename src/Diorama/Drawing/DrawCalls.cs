namespace Diorama.Drawing;

/// <summary>How often the processor has asked the GPU to draw in this frame; for measuring.</summary>
internal static class DrawCalls
{
    public static int Count { get; set; }
}
