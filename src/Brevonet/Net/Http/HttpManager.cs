/*
 * Sends requests by protocol id and owns the transmitters. Init must come first: it sets up the
 * addresses, the handlers and the login client. Send then takes the address from HttpUrl, checks
 * the request and passes it to WebRequestManager; the answer goes through HttpAnswer to the
 * handlers registered in HttpNetAcion. Transmitters use their own handlers instead and are updated
 * once a frame. Dispose empties the tables and lets Init run again.
 */
using Diorama.Scenes;

namespace Brevonet;

/// <summary>The client for the game's account and data server. Answers arrive as messages or through <see cref="HttpNetAcion"/>.</summary>
public sealed class HttpManager : Component
{
    private const string TokenHeader = "token";

    private readonly Dictionary<int, BaseHttpNetTransmitter> _transmitters = [];
    private IProtocolVerify? _verifier;
    private bool _isInitialized;

    public static HttpManager Instance => Lasting<HttpManager>.Instance;

    public LoginTransmitter? LoginTransmitter { get; private set; }

    public void Init(string baseUrl, IProtocolVerify? verifier)
    {
        // Later calls are ignored, even with another address, until Dispose. Running twice would
        // register the built-in handlers twice, and each answer would be handled twice.
        if (_isInitialized)
            return;
        // The base has to be set before InitPaths, which builds full addresses from it. An empty
        // one keeps the current base.
        if (!string.IsNullOrEmpty(baseUrl))
            HttpUrl.BaseUrl = baseUrl;
        HttpUrl.InitPaths();
        _verifier = verifier;
        HttpNetAcion.InitHandlers();
        _isInitialized = true;
        LoginTransmitter = CreateTransmotter<LoginTransmitter>(HttpUrl.BaseUrl);
        LoginTransmitter.InitProtocol();
    }

    public int Send(HttpProtocolType protocol, IRequesData? request) => Send((int)protocol, request);

    public int Send(int protocolId, IRequesData? request)
    {
        // Covers both unknown ids and empty addresses. As below, 0 means that nothing was sent.
        if (HttpUrl.GetUrl(protocolId) is not { Length: > 0 } url)
        {
            CLog.Warning($"NetHtpp:协议号[{protocolId}]对应的URL为空");
            return 0;
        }
        if (!IsValid(protocolId, request))
        {
            CLog.Warning($"NetHtpp:[{request}]请求数据不合法协议号[{protocolId}]的规则");
            return 0;
        }
        CLog.NetLog($"Send:[{protocolId}] URL[{url}]");
        return WebRequestManager.Instance.AddWebRequest(url, request, OnResponse, protocolId);
    }

    public T CreateTransmotter<T>(string baseUrl) where T : BaseHttpNetTransmitter, new()
    {
        // The base address and the id are set only after the constructor of T has run, so that
        // constructor can't use them; InitProtocol can.
        var transmitter = new T { m_baseUrl = baseUrl };
        transmitter.Id = transmitter.GetHashCode();
        _transmitters.Add(transmitter.Id, transmitter);
        return transmitter;
    }

    public BaseHttpNetTransmitter? GetTransmotter(int id) => _transmitters.GetValueOrDefault(id);

    /// <summary>
    /// Before Init there is no login client, so these calls do nothing, and the one with a result
    /// returns 0.
    /// </summary>
    public void RequestServerTime() => LoginTransmitter?.RequestServerTime();
    public int RequestCutoverLoginData(string? userId, string? guestUserId, long guestUid) => LoginTransmitter?.RequestCutoverLoginData(userId, guestUserId, guestUid) ?? 0;
    public void SendGameData(Dictionary<string, string> datas) => LoginTransmitter?.SendGameData(datas);
    public void SendGameDataItem(string key, string data) => LoginTransmitter?.SendGameDataItem(key, data);
    public void RequestPlayerData(string[] keys) => LoginTransmitter?.RequestPlayerData(keys);
    public void RequestDataVersion() => LoginTransmitter?.RequestDataVersion();

    public void UploadUserExtNet(string userExt)
    {
        if (LoginTransmitter is null)
            CLog.NetLog("请先初始化HttpManager");
        else if (string.IsNullOrEmpty(userExt))
            CLog.NetLog("字段不能为空");
        else
            LoginTransmitter.UploadUserExtNet(userExt);
    }

    public void SetTokenHeader(ResponseLoginInfo reply) => SetToken(reply.data?.token);

    /// <summary>
    /// Addresses and handlers added by games go as well, so they have to be added again for the
    /// next Init. The base address stays.
    /// </summary>
    public void Dispose()
    {
        HttpUrl.ClearAdded();
        HttpNetAcion.Clear();
        _transmitters.Clear();
        _isInitialized = false;
    }

    /// <summary>
    /// Used with the token from a login and from a changed binding. A null token leaves an empty
    /// header value.
    /// </summary>
    public void SetToken(string? token)
    {
        LoginTransmitter?.EndLogin();
        // No other server may receive the token.
        WebRequestManager.Instance.SetRequestHeader(TokenHeader, token ?? "", HttpUrl.BaseUrl);
    }

    protected override void OnFrame(float delta)
    {
        // An Update must not call CreateTransmotter, because adding to the dictionary makes this
        // enumeration throw.
        foreach (var transmitter in _transmitters.Values)
            transmitter.Update();
    }

    private static void OnResponse(int kind, BrevonetEventArgs args) => HttpAnswer.Read(args, "", static (id, text) =>
    {
        // The list is copied, so a handler may add or remove handlers while it runs; the change
        // counts from the next answer.
        foreach (var handler in HttpNetAcion.FindHandlers(id)?.ToArray() ?? [])
            Diorama.Guard.Run(() => handler(text), $"answer {id}");
    });

    /// <summary>
    /// A verifier can only accept: if it returns false or is missing, the rules below decide.
    /// Version with a null request is then refused, since "is" fails on null, while Login passes
    /// through the last case.
    /// </summary>
    private bool IsValid(int protocolId, IRequesData? request) =>
        _verifier?.VerifyProtocolByRequestData(protocolId, request) == true || (HttpProtocolType)protocolId switch
        {
            HttpProtocolType.UpLoadPlayerData => request is RequestSendGameData,
            HttpProtocolType.Version => request is RequestList,
            HttpProtocolType.CutoverLogin => request is CutoverLoginData,
            _ => true,
        };
}
