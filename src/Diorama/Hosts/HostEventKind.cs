namespace Diorama.Hosts;

internal enum HostEventKind
{
    Resized, Minimized, Restored, FocusGained, FocusLost,
    /// <summary>The player has closed the window.</summary>
    CloseAsked,
    /// <summary>The system ends the program. There is no time for questions.</summary>
    EndAsked,
    PointerMoved, PointerDown, PointerUp, WheelTurned, KeyDown, KeyRepeated, KeyUp, Typed,
}
