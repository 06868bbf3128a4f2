/*
 * Holds one value per edge, used for anchors and for offsets.
 */
namespace Diorama.Ui;

public readonly record struct Sides(float Left, float Top, float Right, float Bottom);
