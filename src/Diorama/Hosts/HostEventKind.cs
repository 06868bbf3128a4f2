namespace Diorama.Hosts;

internal enum HostEventKind
{
    Resized, Minimized, Restored, FocusGained, FocusLost,
    /// <summary>By the player, with the window's cross.</summary>
    CloseAsked,
    /// <summary>By the system: there is no time for questions.</summary>
    EndAsked,
    PointerMoved, PointerDown, PointerUp, WheelTurned, KeyDown, KeyRepeated, KeyUp, Typed,
}
