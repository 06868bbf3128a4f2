namespace Diorama.Ui;

/// <param name="Size">Of its largest letter, in comparison with the text.</param>
internal readonly record struct TextLine(int From, int End, float Width, float Size);
