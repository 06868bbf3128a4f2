/*
 * Checks the order, waiting, removal and idle time that TaskPool gives to its tasks and agents.
 * Add fills the pool with tasks numbered from 1, Update hands them to Worker agents, and Waiting
 * lists the ids that are still to do. The Worker's hooks run inside the pool's own calls to Start
 * and Update, which lets a test change the pool in the middle of its work.
 */
namespace Brevonet.Tests.Net;

public sealed class TaskPoolTests
{
    private readonly TaskPool<Work> _pool = new();

    [Fact]
    public void The_most_urgent_come_first_and_equals_in_their_order()
    {
        Add(0, 5, 0, 5);
        // Tasks 2 and 4 have priority 5 and come before 1 and 3 with 0; within each pair the one
        // added first leads.
        Assert.Equal([2, 4, 1, 3], Waiting());

        _pool.ChangeTaskPriority(3, 9);
        // Task 4 already has priority 5, so this changes nothing and must not move it in front of
        // task 2.
        _pool.ChangeTaskPriority(4, 5);
        Assert.Equal([3, 2, 4, 1], Waiting());

        _pool.AddAgent(new Worker());
        _pool.AddAgent(new Worker());
        _pool.Update(1, 1);
        // Tasks at work are listed before the waiting ones.
        Assert.Equal([(3, TaskStatus.Doing), (2, TaskStatus.Doing), (4, TaskStatus.Todo), (1, TaskStatus.Todo)], _pool.GetAllTaskInfos().Select(info => (info.SerialId, info.Status)));
    }

    [Fact]
    public void A_task_that_has_to_wait_lets_the_others_by()
    {
        var worker = new Worker { Refuses = 1 };
        _pool.AddAgent(worker);
        Add(0, 0);
        _pool.Update(1, 1);
        Assert.Equal((2, 1), (worker.Task!.SerialId, Assert.Single(Waiting())));

        // Ids start at 1, so 0 refuses no task. The next update has to free the worker from task 2
        // and give it task 1 in the same pass.
        worker.Refuses = 0;
        worker.Task.Done = true;
        _pool.Update(1, 1);
        Assert.Equal(1, worker.Task!.SerialId);
    }

    [Fact]
    public void Tasks_may_go_while_the_pool_is_at_work()
    {
        var workers = new[] { new Worker(), new Worker() };
        Assert.All(workers, _pool.AddAgent);
        Add(0, 0, 0);
        // Task 1 is removed while the pool is handing out tasks. The two others must still find a
        // worker in this same update, leaving two at work and none waiting.
        workers[0].Started = () => _pool.RemoveTask(1);
        _pool.Update(1, 1);
        Assert.Equal((2, 0), (_pool.WorkingAgentCount, _pool.WaitingTaskCount));

        // Here the tasks vanish while the pool goes through its working agents.
        workers[1].Updated = _pool.RemoveAllTasks;
        _pool.Update(1, 1);
        Assert.Equal((2, 0), (_pool.FreeAgentCount, _pool.WorkingAgentCount));
    }

    [Fact]
    public void Agents_without_work_are_sent_home_after_five_minutes()
    {
        var worker = new Worker();
        _pool.AddAgent(worker);
        _pool.Update(299, 0);
        _pool.Paused = true;
        // Paused time doesn't count: 299 seconds before the pause and 1 after it make the 300 that
        // end the agent.
        _pool.Update(299, 0);
        Assert.False(worker.IsShutDown);

        _pool.Paused = false;
        _pool.Update(1, 0);
        Assert.Equal((true, 0), (worker.IsShutDown, _pool.TotalAgentCount));
    }

    private void Add(params int[] priorities)
    {
        for (var i = 0; i < priorities.Length; i++)
            _pool.AddTask(new Work(i + 1, priorities[i]));
    }

    private IEnumerable<int> Waiting() => _pool.GetAllTaskInfos().Where(info => info.Status == TaskStatus.Todo).Select(info => info.SerialId);

    private sealed class Work : TaskBase
    {
        public Work(int id, int priority) => Begin(id, priority, null);
    }

    private sealed class Worker : ITaskAgent<Work>
    {
        public int Refuses { get; set; }
        public Action? Started { get; set; }
        public Action? Updated { get; set; }
        public bool IsShutDown { get; private set; }
        public float FreeWaitTimes { get; set; }
        public Work? Task { get; private set; }

        public void Initialize() { }

        public StartTaskStatus Start(Work task)
        {
            // The task is kept even when it is then refused, so Task shows the last one offered
            // until Reset clears it. The Started hook is dropped after its first call.
            Task = task;
            Started?.Invoke();
            Started = null;
            return task.SerialId == Refuses ? StartTaskStatus.HasToWait : StartTaskStatus.CanResume;
        }

        public void Update(float elapseSeconds, float realElapseSeconds) => Updated?.Invoke();

        public void Reset() => Task = null;

        public void Shutdown() => IsShutDown = true;
    }
}
