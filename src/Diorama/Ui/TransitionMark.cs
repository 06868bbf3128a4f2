namespace Diorama.Ui;

// A named moment of a transition, in seconds after the start, with any text.
public sealed record TransitionMark(string Name, float At, string Text = "");
