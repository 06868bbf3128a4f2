using VyrSDK;

namespace Brevonet;

public sealed class WebRequestAgent : ITaskAgent<WebRequestTask>
{
    private readonly IWebRequestAgentHelper _worker;

    public WebRequestAgent(IWebRequestAgentHelper? worker) =>
        _worker = worker ?? throw new BrevonetException("Web request agent helper is invalid.");

    public Action<WebRequestAgent>? WebRequestAgentStart { get; set; }
    public Action<WebRequestAgent, byte[]>? WebRequestAgentSuccess { get; set; }
    public Action<WebRequestAgent, string>? WebRequestAgentFailure { get; set; }

    public float FreeWaitTimes { get; set; }
    public WebRequestTask? Task { get; private set; }
    public float WaitTime { get; private set; } // seconds of real time since the task started

    public void Initialize()
    {
        FreeWaitTimes = 0;
        _worker.WebRequestAgentHelperComplete += OnWorkerComplete;
        _worker.WebRequestAgentHelperError += OnWorkerError;
    }

    public StartTaskStatus Start(WebRequestTask? task)
    {
        Task = task ?? throw new BrevonetException("Task is invalid.");
        task.Status = WebRequestTaskStatus.Doing;
        WebRequestAgentStart?.Invoke(this);
        if (task.GetPostData() is { } postData)
            _worker.Request(task.WebRequestUri, postData, task.HttpHead);
        else
            _worker.Request(task.WebRequestUri, task.HttpHead);
        WaitTime = 0;
        return StartTaskStatus.CanResume;
    }

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (Task is not { Status: WebRequestTaskStatus.Doing } task)
            return;

        WaitTime += realElapseSeconds;
        if (WaitTime < task.Timeout)
            return;
        ReportManager.Instance.ReportGameNetInfo(0, task.WebRequestUri, "0", 0, "Timeout", (int)(task.Timeout * 1000));
        Fail(task, "Timeout");
    }

    public void Reset()
    {
        _worker.Reset();
        (Task, WaitTime) = (null, 0);
    }

    public void Shutdown()
    {
        Reset();
        _worker.WebRequestAgentHelperComplete -= OnWorkerComplete;
        _worker.WebRequestAgentHelperError -= OnWorkerError;
        _worker.Shutdown();
    }

    private void OnWorkerComplete(object? sender, WebRequestAgentHelperCompleteEventArgs args)
    {
        if (Task is not { } task)
            return;
        End(task, WebRequestTaskStatus.Done);
        WebRequestAgentSuccess?.Invoke(this, args.GetWebResponseBytes());
    }

    private void OnWorkerError(object? sender, WebRequestAgentHelperErrorEventArgs args)
    {
        if (Task is { } task)
            Fail(task, args.ErrorMessage);
    }

    private void Fail(WebRequestTask task, string error)
    {
        End(task, WebRequestTaskStatus.Error);
        WebRequestAgentFailure?.Invoke(this, error);
    }

    // Called before the listeners, because an exception in a listener must not block the agent.
    private void End(WebRequestTask task, WebRequestTaskStatus status)
    {
        _worker.Reset();
        task.Status = status;
        task.Done = true;
    }
}
