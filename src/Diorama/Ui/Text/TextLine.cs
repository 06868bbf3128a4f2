namespace Diorama.Ui;

internal readonly record struct TextLine(int From, int End, float Width, float Size); // the size is that of its largest letter
