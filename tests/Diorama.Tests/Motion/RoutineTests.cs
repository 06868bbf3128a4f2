/*
 * Checks how routines wait, end and change threads. Routines go on only while the app steps, so
 * each test starts some, lets frames pass and then compares the notes they left in the shared
 * list. xUnit makes a new instance for each test, so that list starts empty.
 */
using Diorama.Motion;
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Motion;

public sealed class RoutineTests
{
    private readonly List<string> _calls = [];

    [Fact]
    public void Waits_end_in_the_order_of_asking_and_count_from_their_frame()
    {
        using var session = Headless.Start();
        Follow("seconds", () => Wait.Seconds(0.05f));
        Follow("frame", () => Wait.Frame());
        Follow("until", () => Wait.Until(() => Clock.Frame >= 3));
        Follow("end", () => Wait.FrameEnd());
        App.Advance(0.1);

        // At frame 3 both the seconds and the condition are due, and the one asked for first goes
        // first. The 0.05 seconds match three frames of 1/60.
        Assert.Equal(["frame 1", "end 1", "seconds 3", "until 3"], _calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_death_of_the_owner_ends_a_routine_in_its_wait(bool isNode)
    {
        using var session = Headless.Start();
        var node = new Node();
        // The timeline lasts longer than the test, so it can only die through the node that owns
        // it.
        IAlive owner = isNode ? node : new Timeline().Gap(1).OwnedBy(node);
        var routine = Routine.Run(async stop =>
        {
            try
            {
                await Wait.Seconds(10, stop: stop);
                _calls.Add("went on");
            }
            finally
            {
                _calls.Add("tidied");
            }
        }, owner);
        App.Step();
        node.Destroy();
        App.Step();
        App.Step();

        // The wait is broken off, yet the finally block runs, and only once. Ended completes
        // normally instead of being cancelled or faulted.
        Assert.Equal(["tidied"], _calls);
        Assert.False(routine.IsRunning);
        Assert.True(routine.Ended.IsCompletedSuccessfully);
    }

    [Fact]
    public void Work_beside_the_main_thread_comes_back_to_it()
    {
        using var session = Headless.Start();
        var main = Environment.CurrentManagedThreadId;
        Routine.Run(async _ =>
        {
            var beside = await Task.Run(() => Environment.CurrentManagedThreadId);
            Assert.NotEqual(main, beside);
            Assert.Equal(main, Environment.CurrentManagedThreadId);
            _calls.Add("back");
        });
        // The routine can return to the main thread only within a step, so the waiting itself has
        // to step. "back" is added after both thread checks, so the test cannot pass without them;
        // it gives up after 5000 ms.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            App.Step();
            return _calls.Count > 0;
        }, 5000));
    }

    /// <summary>
    /// Notes the frame in which a wait ended. The wait comes as a function so that it is asked for
    /// inside the routine.
    /// </summary>
    private void Follow(string name, Func<Task> wait) => Routine.Run(async _ =>
    {
        await wait();
        _calls.Add($"{name} {Clock.Frame}");
    });
}
