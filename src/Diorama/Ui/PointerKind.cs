namespace Diorama.Ui;

public enum PointerKind { Pressed, Released, Entered, Exited, DragBegan, Dragged, DragEnded }
