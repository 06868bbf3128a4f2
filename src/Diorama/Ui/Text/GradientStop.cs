namespace Diorama.Ui;

/// <param name="At">0: the lower edge, 1: the upper one.</param>
public readonly record struct GradientStop(float At, Rgba Color);
