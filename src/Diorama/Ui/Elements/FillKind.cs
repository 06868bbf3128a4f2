/*
 * Selects the direction in which Picture reveals its share; default None.
 */
namespace Diorama.Ui;

public enum FillKind { None, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise, CounterClockwise }
