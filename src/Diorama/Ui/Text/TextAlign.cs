/*
 * Names the nine positions of a text within its rectangle.
 */
namespace Diorama.Ui;

public enum TextAlign { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }
