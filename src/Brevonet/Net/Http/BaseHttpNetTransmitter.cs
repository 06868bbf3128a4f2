/*
 * Keeps a table from protocol id to address and handler, and sends requests through
 * WebRequestManager. The id travels with the request as user data, so that HttpAnswer.Read can
 * hand the answer's text back to the right handler. After Dispose, Send returns 0 and late answers
 * are dropped.
 */
namespace Brevonet;

/// <summary>A small client with its own addresses and handlers, created by <see cref="HttpManager.CreateTransmotter"/>.</summary>
public class BaseHttpNetTransmitter
{
    private readonly Dictionary<int, (string Url, Action<string> Handle)> _protocols = [];
    private bool _isDisposed;

    public int Id { get; internal set; }
    public string m_baseUrl { get; internal set; } = "";

    public virtual void Dispose()
    {
        _protocols.Clear();
        _isDisposed = true;
    }

    /// <summary>
    /// CreateTransmotter doesn't call this. HttpManager.Init does so for the login client; for
    /// others it is up to whoever creates them.
    /// </summary>
    public virtual void InitProtocol() { }

    public virtual void Update() { } // once a frame

    /// <summary>
    /// The url is used as given, without m_baseUrl in front. If the id is already taken, the
    /// earlier entry stays and the new one is only logged.
    /// </summary>
    public void AddHttpProtocol(int protocolId, string url, Action<string> handler)
    {
        if (!_protocols.TryAdd(protocolId, (url, handler)))
            CLog.NetLog($"[{Id}]添加协议失败，重复的协议ID[{protocolId}]");
    }

    public int Send(int protocolId, IRequesData? request)
    {
        if (_isDisposed)
            CLog.NetLog($"http发射器[{Id}]已经摧毁");
        else if (!_protocols.TryGetValue(protocolId, out var protocol))
            CLog.NetLog($"[{Id}]未找到协议号[{protocolId}] 的地址URL");
        else if (string.IsNullOrEmpty(protocol.Url))
            CLog.NetLog($"[{Id}]协议号[{protocolId}]的地址为空");
        else
        {
            CLog.NetLog($"[{Id}]Send:[{protocolId}] URL[{protocol.Url}]");
            return WebRequestManager.Instance.AddWebRequest(protocol.Url, request, OnResponse, protocolId);
        }
        return 0; // nothing was sent
    }

    protected virtual void OnResponse(int kind, BrevonetEventArgs args)
    {
        // An answer can arrive after Dispose. The table is empty by then, so looking up the
        // handler would throw.
        if (_isDisposed)
            CLog.NetLog($"http发射器[{Id}]已经摧毁");
        else
            HttpAnswer.Read(args, $"[{Id}]", (id, text) => _protocols[id].Handle(text));
    }
}
