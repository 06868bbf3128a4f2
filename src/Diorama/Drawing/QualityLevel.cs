/*
 * Lists the levels in rising order, which QualityTuner relies on when it decrements the level.
 */
namespace Diorama.Drawing;

public enum QualityLevel { Low, Medium, High }
