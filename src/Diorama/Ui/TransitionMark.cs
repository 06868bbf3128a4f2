namespace Diorama.Ui;

/// <summary>A named moment of a transition, reported by <see cref="Transition.Marked"/>.</summary>
/// <param name="At">Seconds after the start.</param>
/// <param name="Text">Free text from the layout.</param>
public sealed record TransitionMark(string Name, float At, string Text = "");
