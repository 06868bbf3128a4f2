namespace Diorama.Storage;

/// <summary>For tests: simulates a process that is killed right before it replaces a file.</summary>
internal static class Doom
{
    private static readonly PerSession<int> Left = new(static () => int.MaxValue);

    public static void Set(int replacement) => Left.Value = replacement; // 1: before the next file

    // Called before each step that changes the files on disk.
    public static void Near()
    {
        if (Left.Value == int.MaxValue || --Left.Value > 0)
            return;
        Session.Current.Kill();
        throw new EndOfSession();
    }

    // Not an IOException, so that no handler cleans up: a killed process doesn't either.
    public sealed class EndOfSession() : Exception("The session was killed while it saved.");
}
