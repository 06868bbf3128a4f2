/*
 * Queues downloads by priority and reports their progress through four events. AddDownload makes a
 * task and puts it in the pool, which OnFrame drives together with the speed counter. Agents
 * report back through OnStart, OnUpdate, OnSuccess and OnFailure, and Tell turns those reports
 * into events for the listeners. The _tasks dictionary finds a task id by address, so it has to be
 * kept in step with the pool whenever a task ends or is removed.
 */
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Downloads files in order of priority. Failed downloads are not repeated automatically.</summary>
public sealed class DownloadManager : Component
{
    private const int OneMegabyte = 1024 * 1024;
    private const float DefaultTimeout = 300; // seconds

    private readonly TaskPool<DownloadTask> _pool = new();
    private readonly DownloadCounter _counter = new(updateInterval: 1, recordInterval: 10);

    // The first queued or running task for each address.
    private readonly Dictionary<string, int> _tasks = [];

    public event EventHandler<DownloadStartEventArgs>? DownloadStart;
    public event EventHandler<DownloadUpdateEventArgs>? DownloadUpdate;
    public event EventHandler<DownloadSuccessEventArgs>? DownloadSuccess;
    public event EventHandler<DownloadFailureEventArgs>? DownloadFailure;

    public static DownloadManager Instance => Lasting<DownloadManager>.Instance;

    /// <summary>
    /// FlushSize and Timeout are copied into a task when it is created, so a change affects only
    /// downloads added later.
    /// </summary>
    public int FlushSize { get; set; } = OneMegabyte;
    public float Timeout { get; set; } = DefaultTimeout;

    public bool Paused { get => _pool.Paused; set => _pool.Paused = value; } // running downloads continue

    public float CurrentSpeed => _counter.CurrentSpeed; // bytes per second

    public int FreeAgentCount => _pool.FreeAgentCount;
    public int WorkingAgentCount => _pool.WorkingAgentCount;
    public int TotalAgentCount => _pool.TotalAgentCount;
    public int WaitingTaskCount => _pool.WaitingTaskCount;

    public int AddDownload(string path, string uri) => AddDownload(path, uri, 0, null);

    public int AddDownload(string path, string uri, int priority) => AddDownload(path, uri, priority, null);

    public int AddDownload(string path, string uri, object? userData) => AddDownload(path, uri, 0, userData);

    public int AddDownload(string path, string uri, int priority, object? userData, DownloadCheck? check = null)
    {
        // Both checks come before any agent or task is made, so a bad argument throws without
        // changing the queue.
        if (string.IsNullOrEmpty(path))
            throw new BrevonetException("Download path is invalid.");
        if (string.IsNullOrEmpty(uri))
            throw new BrevonetException("Download uri is invalid.");
        // Agents are made on demand. With 0 free agents and 0 waiting tasks, 0 >= 0 adds one; with
        // 1 free and 0 waiting, the free agent is enough. Capacity limits the total, and further
        // tasks wait.
        if (TotalAgentCount < _pool.Capacity && WaitingTaskCount >= FreeAgentCount)
            AddDownloadAgentHelper(Helper.CreateHelper<EngineWebRequestDownloadAgentHelper>());

        var task = DownloadTask.Create(path, uri, priority, FlushSize, Timeout, userData, null, check);
        _pool.AddTask(task);
        // TryAdd keeps the id of the earlier task if the address is already known. The new task is
        // still queued and has its own id.
        _tasks.TryAdd(uri, task.SerialId);
        return task.SerialId;
    }

    public void AddDownloadAgentHelper(IDownloadAgentHelper helper) => _pool.AddAgent(new DownloadAgent(helper)
    {
        DownloadAgentStart = OnStart,
        DownloadAgentUpdate = OnUpdate,
        DownloadAgentSuccess = OnSuccess,
        DownloadAgentFailure = OnFailure,
    });

    public bool RemoveDownload(int serialId)
    {
        // Removing entries inside this loop is allowed, because Dictionary.Remove doesn't
        // invalidate a running enumeration in current .NET.
        foreach (var (uri, id) in _tasks)
            if (id == serialId)
                _tasks.Remove(uri);
        return _pool.RemoveTask(serialId); // without an event
    }

    public void RemoveAllDownloads()
    {
        // Without this, HaveDownTask(uri) would go on returning ids of tasks that the pool no
        // longer has.
        _tasks.Clear();
        _pool.RemoveAllTasks();
    }

    public bool HaveDownTask(int serialId) => _pool.HaveDownTask(serialId);

    public int HaveDownTask(string uri) => _tasks.GetValueOrDefault(uri, -1); // its id; -1: there is none

    public void ChangeDownTaskPriority(int serialId, int priority) => _pool.ChangeTaskPriority(serialId, priority);

    public TaskInfo[] GetAllDownloadInfos() => _pool.GetAllTaskInfos();

    public void Shutdown()
    {
        _pool.Shutdown();
        _counter.Shutdown();
        Node.Destroy();
    }

    protected override void OnFrame(float delta)
    {
        _pool.Update(Clock.Delta, Clock.RealDelta);
        _counter.Update(Clock.Delta, Clock.RealDelta);
    }

    protected override void OnRemoved() => _pool.RemoveAllTasks();

    private void OnStart(DownloadAgent agent) => Tell(agent, DownloadStart, DownloadStartEventArgs.Create);

    private void OnUpdate(DownloadAgent agent, int length)
    {
        // The counter gets the length passed in, while the event carries agent.CurrentLength.
        _counter.RecordDownloadedLength(length);
        Tell(agent, DownloadUpdate, DownloadUpdateEventArgs.Create);
    }

    private void OnSuccess(DownloadAgent agent, int length)
    {
        Forget(agent.Task!);
        Tell(agent, DownloadSuccess, DownloadSuccessEventArgs.Create);
    }

    private void OnFailure(DownloadAgent agent, string error)
    {
        Forget(agent.Task!);
        Tell(agent, DownloadFailure, (id, path, address, _, userData) => DownloadFailureEventArgs.Create(id, path, address, error, userData));
    }

    // Called before the listeners, because they may download the same address again.
    private void Forget(DownloadTask task)
    {
        // The ids are compared because a second task may share the address. If tasks 5 and 6 do
        // and 5 is registered, the end of 6 leaves the entry alone.
        if (HaveDownTask(task.DownloadUri) == task.SerialId)
            _tasks.Remove(task.DownloadUri);
    }

    /// <summary>
    /// Builds one argument object for all listeners and clears it after the last one, so a listener
    /// must copy what it wants to keep. Nothing is built if there are no listeners or the agent has
    /// no task.
    /// </summary>
    private void Tell<T>(DownloadAgent agent, EventHandler<T>? listeners, Func<int, string, string, int, object?, T> describe) where T : DownloadBaseEventArgs
    {
        if (listeners is null || agent.Task is not { } task)
            return;
        var args = describe(task.SerialId, task.DownloadPath, task.DownloadUri, agent.CurrentLength, task.UserData);
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard.Run(() => listener(this, args), task.DownloadUri);
        args.Clear();
    }
}
