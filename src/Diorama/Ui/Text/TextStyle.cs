namespace Diorama.Ui;

/// <param name="Light">For running text: the lighter font.</param>
/// <param name="FixedDigits">Gives all digits the same width, so that counters do not tremble.</param>
/// <param name="IsVerbatim">Prints markup as it stands.</param>
internal readonly record struct TextStyle(float FontSize, bool Light, bool FixedDigits, bool IsVerbatim);
