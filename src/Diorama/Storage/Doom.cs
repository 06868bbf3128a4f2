namespace Diorama.Storage;

/// <summary>Ends a session right before one of its files is replaced, as a kill would. Only tests want that.</summary>
internal static class Doom
{
    private static readonly PerSession<int> Left = new(static () => int.MaxValue);

    /// <param name="replacement">1: before the next one.</param>
    public static void Set(int replacement) => Left.Value = replacement;

    /// <summary>Call it before each step that a reader of the files could see.</summary>
    /// <exception cref="EndOfSession">This is the end.</exception>
    public static void Near()
    {
        if (Left.Value == int.MaxValue || --Left.Value > 0)
            return;
        Session.Current.Kill();
        throw new EndOfSession();
    }

    /// <summary>Passes all handlers that would clean up, since a killed process doesn't either.</summary>
    public sealed class EndOfSession() : Exception("The session was killed while it saved.");
}
