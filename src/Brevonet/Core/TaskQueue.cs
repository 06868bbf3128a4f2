namespace Brevonet;

/// <summary>Runs jobs one after another. Each starts when the previous one reports its end.</summary>
public sealed class TaskQueue
{
    private readonly Queue<Task> _pending = [];
    private int _total;
    private bool _isBusy;

    public Action? OnStart { get; set; }
    public Action? OnFinish { get; set; }
    public Action? OnTaksFinished { get; set; } // not called by the queue itself

    public float TaskProcess => 1 - (float)_pending.Count / _total; // the share of jobs that have started, from 0 to 1

    public void AddTask(Task task)
    {
        task.OnTaksFinished = GoOn;
        _pending.Enqueue(task);
        if (!_isBusy)
            StartNext();
    }

    public void AddTask(Action work) { } // the queue couldn't know when such a job ends

    public void Start()
    {
        _total = _pending.Count;
        OnStart?.Invoke();
        StartNext();
    }

    public void Clear()
    {
        _pending.Clear();
        _total = 0;
    }

    private void GoOn()
    {
        _isBusy = false;
        StartNext();
    }

    private void StartNext()
    {
        if (!_pending.TryDequeue(out var task))
        {
            OnFinish?.Invoke();
            return;
        }
        _isBusy = true;
        task.Work?.Invoke();
    }

    /// <summary>A job of the queue. It must call <see cref="OnTaksFinished"/> once when it is done.</summary>
    public sealed class Task(Action? work, string taskName)
    {
        public Task(string taskName) : this(null, taskName) { }

        public string TaskName { get; set; } = taskName;
        public Action? Work { get; set; } = work;
        public Action? OnTaksFinished { get; set; }
        public Action? Finished { get; set; } // free for the job's own use
    }
}
