namespace Workshop.Play;

internal enum Ending
{
    Won,
    FullRow,
    TimeOut,
    Fault, // the game has logged errors or is stuck
}
