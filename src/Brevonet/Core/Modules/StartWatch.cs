/*
 * Fails the app if a module hasn't reported within 15 seconds. GameFrameModule.Init creates the
 * watch just before the work begins, and ReportInitialized, a repeated Init or a shutdown stops
 * it.
 */
using Diorama;
using Diorama.Motion;

namespace Brevonet;

internal sealed class StartWatch : IDisposable
{
    private const float Patience = 15; // seconds

    private readonly Routine _waiting;

    public StartWatch(GameFrameModule module) => _waiting = Routine.Run(async stop =>
    {
        await Wait.Seconds(Patience, TimeKind.Always, stop);
        App.Fail($"The game can't start: its part '{module.GetType().Name}' doesn't answer. Please start it again, or install it anew.");
    });

    public void Dispose() => _waiting.Stop();
}
