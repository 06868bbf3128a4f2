namespace Brevonet;

/// <summary>Assigns tasks to agents by priority, then in the order of adding. Callbacks may add and remove tasks.</summary>
public sealed class TaskPool<T> where T : TaskBase
{
    private const int DefaultCapacity = 20;
    private const float SecondsUntilShutdown = 300;

    private readonly BrevonetLinkedList<ITaskAgent<T>> _free = new();
    private readonly BrevonetLinkedList<ITaskAgent<T>> _working = new();
    private readonly BrevonetLinkedList<T> _waiting = new();

    // A copy for the current update, because the lists may change meanwhile.
    private readonly List<ITaskAgent<T>> _agents = [];
    private readonly List<T> _tasks = [];

    public int Capacity { get; set; } = DefaultCapacity; // not enforced here; callers must respect it
    public bool Paused { get; set; }
    public int FreeAgentCount => _free.Count;
    public int WorkingAgentCount => _working.Count;
    public int TotalAgentCount => FreeAgentCount + WorkingAgentCount;
    public int WaitingTaskCount => _waiting.Count;

    public void AddAgent(ITaskAgent<T>? agent)
    {
        if (agent is null)
            throw new BrevonetException("Task agent is invalid.");
        agent.Initialize();
        _free.AddLast(agent);
    }

    public void AddTask(T task)
    {
        var previous = _waiting.Last;
        while (previous is not null && previous.Value.Priority < task.Priority)
            previous = previous.Previous;
        if (previous is null)
            _waiting.AddFirst(task);
        else
            _waiting.AddAfter(previous, task);
    }

    public bool RemoveTask(int serialId)
    {
        if (FindWaiting(serialId) is { } task)
        {
            _waiting.Remove(task);
            task.Clear();
            return true;
        }
        if (FindWorking(serialId) is not { } agent)
            return false;
        Free(agent);
        return true;
    }

    public void RemoveAllTasks()
    {
        while (_waiting.First is { } node)
        {
            var task = node.Value;
            _waiting.Remove(node);
            task.Clear();
        }
        while (_working.First is { } node)
            Free(node.Value);
    }

    public void ChangeTaskPriority(int serialId, int priority)
    {
        if (FindWaiting(serialId) is not { } task || task.Priority == priority)
            return;
        _waiting.Remove(task);
        task.Priority = priority;
        AddTask(task);
    }

    public bool HaveDownTask(int serialId) => FindWorking(serialId) is not null || FindWaiting(serialId) is not null;

    public TaskInfo[] GetAllTaskInfos() =>
    [
        .. _working.Select(agent => agent.Task).OfType<T>().Select(task => Describe(task, task.Done ? TaskStatus.Done : TaskStatus.Doing)),
        .. _waiting.Select(task => Describe(task, TaskStatus.Todo)),
    ];

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (Paused)
            return;
        UpdateWorking(elapseSeconds, realElapseSeconds);
        StartWaiting();
        ShutDownIdle(elapseSeconds);
    }

    public void Shutdown()
    {
        RemoveAllTasks();
        while (_free.First is { } node)
        {
            var agent = node.Value;
            _free.Remove(node);
            agent.Shutdown();
        }
    }

    private static TaskInfo Describe(T task, TaskStatus status) => new(task.SerialId, task.Priority, status, task.Description);

    private void UpdateWorking(float elapseSeconds, float realElapseSeconds)
    {
        if (_working.Count == 0)
            return;

        foreach (var agent in Copy(_working, _agents))
        {
            if (agent.Task is not { } task)
                continue;
            if (task.Done)
                Free(agent);
            else
                agent.Update(elapseSeconds, realElapseSeconds);
        }
    }

    private void StartWaiting()
    {
        if (_waiting.Count == 0 || _free.Count == 0)
            return;

        foreach (var task in Copy(_waiting, _tasks))
        {
            if (_free.First is not { } node)
                return;
            if (_waiting.Contains(task))
                Start(node.Value, task);
        }
    }

    private void Start(ITaskAgent<T> agent, T task)
    {
        _free.Remove(agent);
        _working.AddLast(agent);
        var status = agent.Start(task);
        // A listener may have removed the task at its start event.
        var isWanted = _waiting.Contains(task);
        if (isWanted && status != StartTaskStatus.HasToWait)
            _waiting.Remove(task);
        if (isWanted && status == StartTaskStatus.CanResume)
            return;

        Release(agent);
        if (isWanted && status != StartTaskStatus.HasToWait)
            task.Clear();
    }

    private void ShutDownIdle(float elapseSeconds)
    {
        if (_free.Count == 0)
            return;

        foreach (var agent in Copy(_free, _agents))
        {
            agent.FreeWaitTimes += elapseSeconds;
            if (agent.FreeWaitTimes < SecondsUntilShutdown)
                continue;
            _free.Remove(agent);
            agent.Shutdown();
        }
    }

    private void Free(ITaskAgent<T> agent)
    {
        var task = agent.Task;
        Release(agent);
        task?.Clear();
    }

    private void Release(ITaskAgent<T> agent)
    {
        agent.Reset();
        if (!_working.Remove(agent))
            return;
        agent.FreeWaitTimes = 0;
        _free.AddLast(agent);
    }

    private static List<TItem> Copy<TItem>(BrevonetLinkedList<TItem> items, List<TItem> copy)
    {
        copy.Clear();
        foreach (var item in items)
            copy.Add(item);
        return copy;
    }

    private T? FindWaiting(int serialId)
    {
        foreach (var task in _waiting)
            if (task.SerialId == serialId)
                return task;
        return null;
    }

    private ITaskAgent<T>? FindWorking(int serialId)
    {
        foreach (var agent in _working)
            if (agent.Task?.SerialId == serialId)
                return agent;
        return null;
    }
}
