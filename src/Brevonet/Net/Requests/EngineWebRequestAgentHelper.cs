using Diorama;
using Diorama.Net;
using VyrSDK;

namespace Brevonet;

public sealed class EngineWebRequestAgentHelper : WebRequestAgentHelperBase
{
    private const string ContentType = "application/json;charset=UTF-8";

    private WebCall? _webRequest;
    private double _startTime;

    public override event EventHandler<WebRequestAgentHelperCompleteEventArgs>? WebRequestAgentHelperComplete;
    public override event EventHandler<WebRequestAgentHelperErrorEventArgs>? WebRequestAgentHelperError;

    private bool HasListeners => WebRequestAgentHelperComplete is not null && WebRequestAgentHelperError is not null;

    public override void Request(string uri, IReadOnlyDictionary<string, string>? headers)
    {
        if (HasListeners)
            Send(uri, "GET", null, headers);
        else
            CLog.Error("Web request agent helper handler is invalid.");
    }

    public override void Request(string uri, byte[] postData, IReadOnlyDictionary<string, string>? headers)
    {
        if (HasListeners)
            Send(uri, "POST", postData, headers);
    }

    public override void Reset()
    {
        _webRequest?.Dispose();
        _webRequest = null;
    }

    public override void Shutdown()
    {
        CLog.Log("摧毁下载辅助器");
        Node.Destroy();
    }

    protected override void OnRemoved() => Reset();

    protected override void OnFrame(float delta)
    {
        if (_webRequest is not { IsDone: true } call)
            return;

        _webRequest = null;
        var milliseconds = (int)((Clock.RealNow - _startTime) * 1000);
        var errorCode = call.Error is null ? 0 : call.Status < 300 ? 1 : 2;
        ReportManager.Instance.ReportGameNetInfo(0, call.Request.Url, call.Error is null ? "1" : "0", errorCode, call.Error ?? "", milliseconds);
        if (call.Error is { } error)
            Raise(WebRequestAgentHelperError, WebRequestAgentHelperErrorEventArgs.Create(error));
        else
            Raise(WebRequestAgentHelperComplete, WebRequestAgentHelperCompleteEventArgs.Create(call.Body));
    }

    private void Send(string uri, string method, byte[]? postData, IReadOnlyDictionary<string, string>? headers)
    {
        // The agent handles timeouts, because its clock stops while the game is paused.
        var request = new WebRequest(uri, method, postData) { Headers = { ["Content-Type"] = ContentType }, Timeout = float.PositiveInfinity };
        foreach (var (name, value) in headers ?? new Dictionary<string, string>())
            request.Headers[name] = value;
        _startTime = Clock.RealNow;
        _webRequest = Web.Send(request);
    }

    private void Raise<T>(EventHandler<T>? listeners, T args) where T : BrevonetEventArgs
    {
        listeners?.Invoke(this, args);
        args.Clear();
    }
}
