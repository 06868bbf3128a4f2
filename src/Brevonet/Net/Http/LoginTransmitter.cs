namespace Brevonet;

/// <summary>Sends the framework's own requests. Progress is gathered for a moment and leaves in one upload.</summary>
public sealed class LoginTransmitter : BaseHttpNetTransmitter
{
    private const int UpdatesToGather = 3;

    private Dictionary<string, string> _gathered = [];
    private bool _isPending;
    private int _countdown = UpdatesToGather;

    /// <summary>The requests under way that carry progress: their ids, and whether they upload.</summary>
    private readonly Dictionary<int, bool> _progress = [];

    public override void InitProtocol()
    {
        for (var type = HttpProtocolType.ServerTime; type <= HttpProtocolType.GetUserAttachment; type++)
            AddHttpProtocol((int)type, m_baseUrl + HttpUrl.PathOf(type), HttpNetAcion.HandlerOf(type));
    }

    public void RequestServerTime() => Send(HttpProtocolType.ServerTime, null);

    public void RequestPlayerData(string[] keys) => _progress[Send(HttpProtocolType.GetPlayerData, new RequestList { keys = keys })] = false;

    public void GetOtherPlayerData(long uid, string[] keys) => Send(HttpProtocolType.GetOtherPlayerData, new RequestOtherList { uid = uid, keys = keys });

    public void RequestVersion(string[] keys) => _progress[Send(HttpProtocolType.Version, new RequestList { keys = keys })] = false;

    /// <summary>Of all models that the server keeps.</summary>
    public void RequestDataVersion() => RequestVersion([.. DataManagerPool.Instance.Models.Values.Where(model => model.isAutoSyn).Select(model => model.DataKey)]);

    public void SendGameData(Dictionary<string, string> datas) =>
        _progress[Send(HttpProtocolType.UpLoadPlayerData, new RequestSendGameData { Datas = datas })] = true;

    /// <summary>Newer data of this key may be on their way.</summary>
    public bool IsUploading(string key) => _gathered.ContainsKey(key) || _progress.ContainsValue(true);

    /// <summary>No answer about progress that was asked for before has an effect any more.</summary>
    public void DropProgress()
    {
        _gathered.Clear();
        foreach (var id in _progress.Keys)
            WebRequestManager.Instance.RemoveWebRequest(id);
        _progress.Clear();
    }

    /// <summary>Leaves on the fourth update from the first item on, with the latest data of each key.</summary>
    public void SendGameDataItem(string key, string data)
    {
        _gathered[key] = data;
        if (_isPending)
            return;
        (_isPending, _countdown) = (true, UpdatesToGather);
    }

    public int RequestCutoverLoginData(string? userId, string? guestUserId, long guestUid) =>
        Send(HttpProtocolType.CutoverLogin, new CutoverLoginData { userId = userId, guestUserId = guestUserId, guestUid = guestUid });

    public void RequestCutoverLoginData(string? userId, string? guestUserId, long guestUid, bool keepGuestUserId, string? attachment) =>
        Send(HttpProtocolType.LoginForcedBind, new CutoverLoginData
        {
            userId = userId,
            guestUserId = guestUserId,
            guestUid = guestUid,
            keepGuestUserId = keepGuestUserId,
            attachment = attachment,
        });

    public void RequestLoginOut(int mode, string? userId) => Send(HttpProtocolType.LoginOut, new LoginOutData { mode = mode, userId = userId });

    public void UploadUserExtNet(string userExt) => Send(HttpProtocolType.UploadUserExt, new UploadUserExtData { userExt = userExt });

    public void RequestDataUploaded() => Send(HttpProtocolType.DataUploaded, null);

    public void GetUserAttachment() => Send(HttpProtocolType.GetUserAttachment, null);

    public override void Update()
    {
        base.Update();
        if (!_isPending)
            return;
        if (_countdown > 0)
            _countdown--;
        else
            SendGathered();
    }

    /// <summary>Whose progress it is stands in the header, so it leaves before that changes.</summary>
    internal void SendGathered()
    {
        _isPending = false;
        if (_gathered.Count == 0)
            return;
        var datas = _gathered;
        _gathered = [];
        SendGameData(datas);
    }

    protected override void OnResponse(int kind, BrevonetEventArgs args)
    {
        if (kind != 0 && args is WebRequestBaseEventArgs request)
            _progress.Remove(request.SerialId);
        base.OnResponse(kind, args);
    }

    private int Send(HttpProtocolType type, IRequesData? request) => Send((int)type, request);
}
