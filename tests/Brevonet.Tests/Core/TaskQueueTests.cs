/*
 * Checks that TaskQueue starts the first job as soon as it is added, and each later one when
 * OnTaksFinished of the job before is called, with OnFinish coming after the last.
 */
namespace Brevonet.Tests.Core;

public sealed class TaskQueueTests
{
    [Fact]
    public void Each_job_begins_when_the_one_before_has_ended()
    {
        var calls = new List<string>();
        var queue = new TaskQueue { OnFinish = () => calls.Add("all") };
        TaskQueue.Task[] jobs = [.. new[] { "one", "two", "three" }.Select(name => new TaskQueue.Task(() => calls.Add(name), name))];
        foreach (var job in jobs)
            queue.AddTask(job);
        Assert.Equal(["one"], calls);

        jobs[0].OnTaksFinished!();
        jobs[1].OnTaksFinished!();
        jobs[2].OnTaksFinished!();
        Assert.Equal(["one", "two", "three", "all"], calls);
    }
}
