namespace Diorama.Ui;

/// <param name="At">0: lower edge, 1: upper edge.</param>
public readonly record struct GradientStop(float At, Rgba Color);
