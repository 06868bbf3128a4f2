namespace Diorama.Storage;

/// <summary>For tests: simulates a process that is killed right before it replaces a file.</summary>
internal static class Doom
{
    private static readonly PerSession<int> Left = new(static () => int.MaxValue);

    /// <param name="replacement">1: before the next file.</param>
    public static void Set(int replacement) => Left.Value = replacement;

    /// <summary>Must be called before each step that changes the files on disk.</summary>
    /// <exception cref="EndOfSession">The simulated kill.</exception>
    public static void Near()
    {
        if (Left.Value == int.MaxValue || --Left.Value > 0)
            return;
        Session.Current.Kill();
        throw new EndOfSession();
    }

    /// <summary>Not an IOException, so that no handler cleans up: a killed process doesn't either.</summary>
    public sealed class EndOfSession() : Exception("The session was killed while it saved.");
}
