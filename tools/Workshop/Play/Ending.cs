namespace Workshop.Play;

internal enum Ending
{
    Won,
    FullRow,
    TimeOut,

    /// <summary>The game has logged errors, or did not go on.</summary>
    Fault,
}
