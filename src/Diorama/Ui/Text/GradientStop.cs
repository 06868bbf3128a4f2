namespace Diorama.Ui;

public readonly record struct GradientStop(float At, Rgba Color); // 0 is the lower edge, 1 the upper one
