namespace Diorama.Tools;

public readonly record struct ScreenMode(int Width, int Height, int Rate); // the rate is in hertz, 0 if unknown
