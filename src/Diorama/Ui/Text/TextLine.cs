namespace Diorama.Ui;

/// <param name="Size">Relative size of its largest letter.</param>
internal readonly record struct TextLine(int From, int End, float Width, float Size);
