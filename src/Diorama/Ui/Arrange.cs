/*
 * Holds the settings by which Arranger places a node's children.
 */
using System.Numerics;

namespace Diorama.Ui;

public sealed record Arrange(Flow Flow, Vector2 Gap = default, Sides Pad = default, Vector2 Cell = default, int Columns = 0, bool FitSize = false);
