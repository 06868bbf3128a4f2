namespace Diorama.Drawing;

// Pulse is the length of a beat in seconds, 0: none. It follows the time, by default Clock.RealNow.
public sealed record Outline(Rgba Color, float Pixels, float Glow = 0, float Pulse = 0, Func<double>? Time = null)
{
    public float Strength => Pulse > 0 ? 0.8f + 0.2f * MathF.Cos((float)((Time?.Invoke() ?? Clock.RealNow) % Pulse / Pulse) * MathF.Tau) : 1;
}
