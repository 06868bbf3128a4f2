namespace Diorama.Drawing;

public sealed record Outline(Rgba Color, float Pixels, float Glow = 0, float Pulse = 0);
