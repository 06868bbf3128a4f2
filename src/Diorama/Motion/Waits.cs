/*
 * Holds pending waits in two lists, one worked through by Step and the other by EndFrame. A wait
 * ends when its token is cancelled, or when its stored frame is past, its time is reached and its
 * test holds. Ending completes the task and then runs the optional call, so outside code can run
 * in the middle of a step and add new waits.
 */
namespace Diorama.Motion;

internal sealed class Waits(Session session)
{
    private readonly List<Waiting?> _waiting = []; // oldest first
    private readonly List<Waiting?> _forFrameEnd = [];

    public Task Until(double seconds, TimeKind time, Func<bool>? test, CancellationToken stop) => Add(_waiting, new Waiting(time, Due(seconds, time), session.Time.Frame, test, stop));

    /// <summary>
    /// Frame -1 and due time 0 have already passed, so the wait can end in the frame that asked for
    /// it.
    /// </summary>
    public Task FrameEnd(TimeKind time, CancellationToken stop) => Add(_forFrameEnd, new Waiting(time, 0, -1, null, stop));

    public void Call(double seconds, TimeKind time, Action call, Func<bool>? when = null) =>
        Add(_waiting, new Waiting(time, Due(seconds, time), session.Time.Frame, when, default) { Call = call });

    public void Step() => Step(_waiting);

    public void EndFrame() => Step(_forFrameEnd);

    private static Task Add(List<Waiting?> list, Waiting waiting)
    {
        list.Add(waiting);
        return waiting.Task;
    }

    private double Due(double seconds, TimeKind time) => session.Time.Now(time) + seconds - Timekeeper.Slack;

    private void Step(List<Waiting?> list)
    {
        // Waits added while this loop runs lie beyond the count and are first looked at in the
        // next step.
        var count = list.Count;
        if (count == 0)
            return;
        for (var i = 0; i < count; i++)
        {
            var waiting = list[i]!;
            if (session.IsFrozen && waiting.Time != TimeKind.Always)
                continue;
            if (waiting.Stop.IsCancellationRequested || (waiting.Frame < session.Time.Frame && waiting.Due <= session.Time.Now(waiting.Time) && waiting.IsFulfilled()))
            {
                // Emptying the slot instead of removing it keeps the indexes of the loop valid.
                list[i] = null;
                waiting.End();
            }
        }
        list.RemoveAll(static waiting => waiting == null);
    }

    private sealed class Waiting(TimeKind time, double due, long frame, Func<bool>? test, CancellationToken stop) : TaskCompletionSource
    {
        private Exception? _error;

        public TimeKind Time => time;
        public double Due => due;
        public long Frame => frame;
        public CancellationToken Stop => stop;
        public Action? Call { get; init; }

        public bool IsFulfilled()
        {
            try
            {
                return test == null || test();
            }
            catch (Exception error)
            {
                // A failing test ends the wait, and End passes its error to whoever awaits the
                // task.
                _error = error;
                return true;
            }
        }

        public void End()
        {
            if (stop.IsCancellationRequested)
                SetCanceled(stop);
            else if (_error != null)
                SetException(_error);
            else
                SetResult();
            if (Call != null)
                Guard.Run(Call);
        }
    }
}
