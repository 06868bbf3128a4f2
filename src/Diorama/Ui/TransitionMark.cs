namespace Diorama.Ui;

/// <summary>A moment of a transition that code may hear of.</summary>
/// <param name="At">Seconds after the start.</param>
/// <param name="Text">Whatever the layout wants to say with it.</param>
public sealed record TransitionMark(string Name, float At, string Text = "");
