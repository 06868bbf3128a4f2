using System.Text;
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Sends small requests by priority, each once. Its callback receives 0 at the start, 1 with the answer, or 2 on failure.</summary>
public sealed class WebRequestManager : Component
{
    private const float DefaultTimeout = 30;
    private const int LargeBody = 10 * 1024;

    private readonly TaskPool<WebRequestTask> _pool = new();

    // Headers with a host are sent only to that host.
    private readonly Dictionary<string, (string Value, string? Host)> _headers = [];

    public static WebRequestManager Instance => Lasting<WebRequestManager>.Instance;

    public float Timeout { get; set; } = DefaultTimeout; // seconds of real time, for new requests
    public int WorkingTaskCapacity { get => _pool.Capacity; set => _pool.Capacity = value; } // requests at the same time

    public int FreeAgentCount => _pool.FreeAgentCount;
    public int WorkingAgentCount => _pool.WorkingAgentCount;
    public int TotalAgentCount => _pool.TotalAgentCount;
    public int WaitingTaskCount => _pool.WaitingTaskCount;

    public int AddWebRequest(string uri, TaskBase.ResultHandler? callback) => AddWebRequest(uri, (byte[]?)null, WebRequestDefine.DefaultPriority, null, callback);

    public int AddWebRequest(string uri, int priority, TaskBase.ResultHandler? callback) => AddWebRequest(uri, (byte[]?)null, priority, null, callback);

    public int AddWebRequest(string uri, object? userData, TaskBase.ResultHandler? callback) =>
        AddWebRequest(uri, (byte[]?)null, WebRequestDefine.DefaultPriority, userData, callback);

    public int AddWebRequest(string uri, byte[]? postData, TaskBase.ResultHandler? callback) =>
        AddWebRequest(uri, postData, WebRequestDefine.DefaultPriority, null, callback);

    public int AddWebRequest(string uri, byte[]? postData, int priority, TaskBase.ResultHandler? callback) => AddWebRequest(uri, postData, priority, null, callback);

    public int AddWebRequest(string uri, object? body, TaskBase.ResultHandler? callback, object? userData)
    {
        var postData = Encode(body);
        if (postData is not null)
            CLog.Log($"AddWebRequest:{postData.Length} bytes");
        if (CLog.IsShowLog && postData?.Length > LargeBody)
            CLog.Warning($"{uri}传输的数据大于10KB，请优化数据存储:{postData.Length} bytes");
        return AddWebRequest(uri, postData, WebRequestDefine.DefaultPriority, userData, callback);
    }

    public int AddWebRequest(string uri, object? body, int priority, TaskBase.ResultHandler? callback) => AddWebRequest(uri, Encode(body), priority, null, callback);

    public int AddWebRequest(string uri, string? text, TaskBase.ResultHandler? callback, object? userData) =>
        AddWebRequest(uri, string.IsNullOrEmpty(text) ? null : Encoding.UTF8.GetBytes(text), WebRequestDefine.DefaultPriority, userData, callback);

    public int AddWebRequest(string uri, byte[]? postData, int priority, object? userData, TaskBase.ResultHandler? callback)
    {
        if (string.IsNullOrEmpty(uri))
            throw new BrevonetException("无效的web地址");
        // Waiting requests will use all free agents, so another one is added: a slow server must not block the others.
        if (WaitingTaskCount >= FreeAgentCount && TotalAgentCount < WorkingTaskCapacity)
            AddWebRequestAgentHelper(Helper.CreateHelper<EngineWebRequestAgentHelper>());

        var task = WebRequestTask.Create(uri, postData, priority, Timeout, userData, callback, HeadersFor(uri));
        _pool.AddTask(task);
        return task.SerialId;
    }

    public void AddWebRequestAgentHelper(IWebRequestAgentHelper helper)
    {
        if (TotalAgentCount >= WorkingTaskCapacity)
        {
            CLog.DefaultLog($"当前任务池最大任务代理数量为[{WorkingTaskCapacity}],已达到最大上线");
            return;
        }
        _pool.AddAgent(new WebRequestAgent(helper)
        {
            WebRequestAgentStart = static agent => Tell(agent, 0, task => WebRequestStartEventArgs.Create(task.SerialId, task.WebRequestUri, task.UserData)),
            WebRequestAgentSuccess = static (agent, bytes) => Tell(agent, 1, task => WebRequestSuccessEventArgs.Create(task.SerialId, task.WebRequestUri, bytes, task.UserData)),
            WebRequestAgentFailure = static (agent, error) => Tell(agent, 2, task => WebRequestFailureEventArgs.Create(task.SerialId, task.WebRequestUri, error, task.UserData)),
        });
    }

    public bool HaveWebRequest(int serialId) => _pool.HaveDownTask(serialId);

    public bool RemoveWebRequest(int serialId) => _pool.RemoveTask(serialId); // its callback won't run

    public void RemoveAllWebRequests() => _pool.RemoveAllTasks();

    public TaskInfo[] GetAllWebRequestInfos() => _pool.GetAllTaskInfos();

    public void SetRequestHeader(string name, string value, string? address = null)
    {
        CLog.NetLog($"设置Header[{name}]");
        _headers[name] = (value, address is null ? null : HostOf(address));
    }

    public void ClearRequestHeader() => _headers.Clear();

    public void Shutdown()
    {
        _pool.Shutdown();
        Node.Destroy();
    }

    protected override void OnFrame(float delta) => _pool.Update(Clock.Delta, Clock.RealDelta);

    private static string HostOf(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri.Host : "";

    private Dictionary<string, string> HeadersFor(string address)
    {
        var host = HostOf(address);
        return _headers.Where(header => header.Value.Host is not { } owner || owner.Equals(host, StringComparison.OrdinalIgnoreCase))
            .ToDictionary(static header => header.Key, static header => header.Value.Value);
    }

    private static byte[]? Encode(object? body) => body is null ? null : Encoding.UTF8.GetBytes(Json.Instance.ToJson(body));

    private static void Tell(WebRequestAgent agent, int kind, Func<WebRequestTask, WebRequestBaseEventArgs> describe)
    {
        if (agent.Task is not { ResultCallBack: { } callback } task)
            return;
        var args = describe(task);
        Guard.Run(() => callback(kind, args), task.WebRequestUri);
        args.Clear();
    }
}
