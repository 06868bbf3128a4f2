/*
 * Selects the handler of a node that PointerEvent.PassTo calls.
 */
namespace Diorama.Ui;

public enum PointerKind { Pressed, Released, Clicked, Entered, Exited, DragBegan, Dragged, DragEnded }
