using Diorama;

namespace Brevonet;

public sealed class WebRequestTask : TaskBase
{
    private static readonly PerSession<int> LastId = new(() => 0);

    private byte[]? _postData;

    private WebRequestTask() { }

    public WebRequestTaskStatus Status { get; set; }
    public string WebRequestUri { get; private set; } = "";
    public float Timeout { get; private set; } // seconds of real time
    public object? UserData { get; private set; }
    public IReadOnlyDictionary<string, string>? HttpHead { get; private init; } // as they were when the task was created

    public override string Description => WebRequestUri;

    public static WebRequestTask Create(string uri, byte[]? postData, int priority, float timeout, object? userData, ResultHandler? resultCallBack,
        IReadOnlyDictionary<string, string>? headers)
    {
        var task = new WebRequestTask { HttpHead = headers?.ToDictionary() };
        task.Begin(++LastId.Value, priority, resultCallBack);
        (task.WebRequestUri, task._postData, task.Timeout, task.UserData) = (uri, postData, timeout, userData);
        return task;
    }

    public byte[]? GetPostData() => _postData;

    public override void Clear()
    {
        base.Clear();
        (Status, WebRequestUri, _postData, Timeout, UserData) = (WebRequestTaskStatus.Todo, "", null, 0, null);
    }
}
