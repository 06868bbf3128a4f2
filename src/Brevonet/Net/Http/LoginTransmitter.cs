namespace Brevonet;

/// <summary>Sends the framework's own requests. Progress is gathered for a moment and leaves in one upload.</summary>
public sealed class LoginTransmitter : BaseHttpNetTransmitter
{
    private const int UpdatesToGather = 3;

    private Dictionary<string, string> _gathered = [];
    private bool _isPending;
    private int _countdown = UpdatesToGather;
    private int _uploads;

    public override void InitProtocol()
    {
        for (var type = HttpProtocolType.ServerTime; type <= HttpProtocolType.GetUserAttachment; type++)
            AddHttpProtocol((int)type, m_baseUrl + HttpUrl.PathOf(type), HttpNetAcion.HandlerOf(type));
    }

    public void RequestServerTime() => Send(HttpProtocolType.ServerTime, null);

    public void RequestPlayerData(string[] keys) => Send(HttpProtocolType.GetPlayerData, new RequestList { keys = keys });

    public void GetOtherPlayerData(long uid, string[] keys) => Send(HttpProtocolType.GetOtherPlayerData, new RequestOtherList { uid = uid, keys = keys });

    public void RequestVersion(string[] keys) => Send(HttpProtocolType.Version, new RequestList { keys = keys });

    /// <summary>Of all models that the server keeps.</summary>
    public void RequestDataVersion() => RequestVersion([.. DataManagerPool.Instance.Models.Values.Where(model => model.isAutoSyn).Select(model => model.DataKey)]);

    public void SendGameData(Dictionary<string, string> datas)
    {
        _uploads++;
        Send(HttpProtocolType.UpLoadPlayerData, new RequestSendGameData { Datas = datas });
    }

    /// <summary>Newer data of this key may be on their way.</summary>
    public bool IsUploading(string key) => _gathered.ContainsKey(key) || _uploads > 0;

    /// <summary>Leaves on the fourth update from the first item on, with the latest data of each key.</summary>
    public void SendGameDataItem(string key, string data)
    {
        _gathered[key] = data;
        if (_isPending)
            return;
        (_isPending, _countdown) = (true, UpdatesToGather);
    }

    public void RequestCutoverLoginData(string? userId, string? guestUserId, long guestUid) =>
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
        {
            _countdown--;
            return;
        }
        _isPending = false;
        var datas = _gathered;
        _gathered = [];
        SendGameData(datas);
    }

    protected override void OnResponse(int kind, BrevonetEventArgs args)
    {
        if (kind != 0 && args is WebRequestBaseEventArgs { UserData: (int)HttpProtocolType.UpLoadPlayerData })
            _uploads--;
        base.OnResponse(kind, args);
    }

    private void Send(HttpProtocolType type, IRequesData? request) => Send((int)type, request);
}
