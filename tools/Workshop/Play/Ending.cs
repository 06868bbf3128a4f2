namespace Workshop.Play;

internal enum Ending
{
    Won,
    FullRow,
    TimeOut,

    /// <summary>The game has logged errors or is stuck.</summary>
    Fault,
}
