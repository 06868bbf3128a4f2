/*
 * Runs an asynchronous test within the app's frame loop; Run blocks its caller until the app
 * quits.
 */
using Diorama;
using Diorama.Motion;

namespace Testing;

/// <summary>Runs tests in a real window.</summary>
public static class Windowed
{
    private const float Patience = 30; // seconds

    public static void Run(AppOptions options, Func<Task> visit)
    {
        var visiting = Task.CompletedTask;
        using (App.Start(options, () => Routine.Run(async stop =>
        {
            visiting = visit();
            // WhenAny doesn't throw if the visit fails, so Quit is reached.
            await Task.WhenAny(visiting, Wait.Seconds(Patience, stop: stop));
            App.Quit();
        })))
        {
            App.Run();
        }
        if (!visiting.IsCompleted)
            throw new TimeoutException($"The test took more than {Patience} seconds.");
        // Rethrows the visit's own exception, not an AggregateException.
        visiting.GetAwaiter().GetResult();
    }
}
