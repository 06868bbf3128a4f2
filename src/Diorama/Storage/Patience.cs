namespace Diorama.Storage;

/// <summary>Retries file operations on Windows, where backup programs and virus scanners lock files for a moment.</summary>
internal static class Patience
{
    private const int Pause = 20; // milliseconds
    private const int MostTries = 25;

    // Retries left for the whole session. If every file is locked, the start must not take minutes.
    private static readonly PerSession<int> Left = new(static () => 4 * MostTries);

    public static byte[] Read(string file)
    {
        byte[] data = [];
        Try(() => data = File.ReadAllBytes(file));
        return data;
    }

    public static void Try(Action action)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                action();
                return;
            }
            catch (Exception error) when (OperatingSystem.IsWindows() && error is IOException or UnauthorizedAccessException && tries < MostTries && Left.Value-- > 0)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
