using Diorama.Scenes;

namespace Diorama.Motion;

/// <summary>A task over many frames, written as one async method. Ends with its owner.</summary>
public sealed class Routine
{
    private readonly CancellationTokenSource _stop = new();
    private readonly TaskCompletionSource _ended = new();
    private CancellationTokenRegistration _ownersEnd;

    private Routine() { }

    public bool IsRunning => !_stop.IsCancellationRequested && !_ended.Task.IsCompleted;

    public Task Ended => _ended.Task; // completes in every case, without errors

    /// <summary>The body must pass its token to everything that it awaits, so that it can be stopped there.</summary>
    public static Routine Run(Func<CancellationToken, Task> body, IAlive? owner = null)
    {
        var routine = new Routine();
        if (owner is { IsAlive: false })
        {
            routine.Stop();
            return routine;
        }
        routine.EndWith(owner);
        routine.Follow(body);
        return routine;
    }

    // The body's finally blocks run when waits are handled next.
    public void Stop()
    {
        if (!IsRunning)
            return;
        Guard.Run(_stop.Cancel);
        // Completes after a frame in any case, since a body that ignores its token would never end.
        Session.Current.Waits.Call(0, TimeKind.Always, () => _ended.TrySetResult());
    }

    private void EndWith(IAlive? owner)
    {
        if (owner is Node node)
            _ownersEnd = node.Lifetime.Register(Stop);
        else if (owner is Component component)
            _ownersEnd = component.Lifetime.Register(Stop);
        else if (owner != null)
            Session.Current.Waits.Call(0, TimeKind.Always, Stop, when: () => !owner.IsAlive || !IsRunning);
    }

    private async void Follow(Func<CancellationToken, Task> body)
    {
        try
        {
            await body(_stop.Token);
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
        _ownersEnd.Dispose();
        _ended.TrySetResult();
    }
}
