namespace Diorama.Storage;

/// <summary>Waits for files that another program holds for a moment, like a backup or a virus scanner.</summary>
internal static class Patience
{
    private const int Pause = 20;
    private const int MostTries = 25;

    /// <summary>Tries left for the whole session: where no file can be read at all, the start must not take ever longer.</summary>
    private static readonly PerSession<int> Left = new(static () => 4 * MostTries);

    public static byte[] Read(string file)
    {
        byte[] data = [];
        Try(() => data = File.ReadAllBytes(file));
        return data;
    }

    /// <summary>Repeats what failed, for half a second at most.</summary>
    /// <exception cref="IOException">It failed to the end.</exception>
    /// <exception cref="UnauthorizedAccessException">It failed to the end.</exception>
    public static void Try(Action action)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                action();
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && tries < MostTries && Left.Value-- > 0)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
