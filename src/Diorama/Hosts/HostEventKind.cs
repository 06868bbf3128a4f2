namespace Diorama.Hosts;

internal enum HostEventKind
{
    Resized, Minimized, Restored, FocusGained, FocusLost, CloseAsked,
    PointerMoved, PointerDown, PointerUp, WheelTurned, KeyDown, KeyRepeated, KeyUp, Typed,
}
