namespace Diorama.Hosts;

internal enum HostEventKind
{
    Resized, Minimized, Restored, FocusGained, FocusLost,
    CloseAsked, // by the player
    EndAsked, // by the system, which leaves no time for questions
    PointerMoved, PointerDown, PointerUp, WheelTurned, KeyDown, KeyRepeated, KeyUp, Typed,
}
