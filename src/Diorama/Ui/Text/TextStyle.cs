namespace Diorama.Ui;

/// <param name="Light">Uses the lighter font for running text.</param>
/// <param name="FixedDigits">Gives all digits the same width, so that counters don't jitter.</param>
/// <param name="IsVerbatim">Shows markup as plain text.</param>
/// <param name="KeepsSpaces">Gives each of several consecutive spaces its width.</param>
internal readonly record struct TextStyle(float FontSize, bool Light, bool FixedDigits, bool IsVerbatim, bool KeepsSpaces = false);
