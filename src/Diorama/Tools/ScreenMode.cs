namespace Diorama.Tools;

/// <param name="Rate">Refresh rate in hertz; 0 if unknown.</param>
public readonly record struct ScreenMode(int Width, int Height, int Rate);
