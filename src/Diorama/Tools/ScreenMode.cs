namespace Diorama.Tools;

/// <param name="Rate">Pictures a second; 0 when unknown.</param>
public readonly record struct ScreenMode(int Width, int Height, int Rate);
