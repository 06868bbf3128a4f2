namespace Diorama.Ui;

// Fixed digits are equally wide, so that counters don't jitter. Verbatim texts show markup as plain text.
internal readonly record struct TextStyle(float FontSize, bool Light, bool FixedDigits, bool IsVerbatim, bool KeepsSpaces = false);
