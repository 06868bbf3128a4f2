/*
 * Collects changed progress by key and uploads it together, besides sending plain requests.
 * SendGameDataItem fills _gathered, Update counts down and then has the collection sent through
 * SendGameData, and an upload without an answer goes back into it through Repeat. Requests entered
 * in _progress are tied to the current login: DropProgress moves their ids to _stale, and
 * OnResponse then discards their answers. Update must be called regularly, since otherwise only
 * EndLogin sends what was collected.
 */
namespace Brevonet;

/// <summary>Sends the framework's own requests. Changes of progress are collected and sent together; a failed upload is repeated.</summary>
public sealed class LoginTransmitter : BaseHttpNetTransmitter
{
    /// <summary>
    /// Update sends on the call after the countdown reaches 0: with 3, three calls count down and
    /// the fourth sends.
    /// </summary>
    private const int UpdatesToGather = 3;

    // About ten seconds.
    private const int UpdatesToRepeat = 600;

    private Dictionary<string, string> _gathered = [];
    private bool _isPending;
    private int _countdown;

    // Open requests about progress by id, with the uploaded data. Null for requests that only read.
    private readonly Dictionary<int, Dictionary<string, string>?> _progress = [];

    // Ids of open requests from before the current login. Their answers are ignored.
    private readonly HashSet<int> _stale = [];

    private bool HasUpload => _progress.Values.Any(static datas => datas is not null);

    public override void InitProtocol()
    {
        // Relies on consecutive enum values; a type outside this range gets no path or handler
        // here.
        for (var type = HttpProtocolType.ServerTime; type <= HttpProtocolType.GetUserAttachment; type++)
            AddHttpProtocol((int)type, m_baseUrl + HttpUrl.PathOf(type), HttpNetAcion.HandlerOf(type));
    }

    public void RequestServerTime() => Send(HttpProtocolType.ServerTime, null);

    public void RequestPlayerData(string[] keys) => _progress[Send(HttpProtocolType.GetPlayerData, new RequestList { keys = keys })] = null;

    public void GetOtherPlayerData(long uid, string[] keys) => Send(HttpProtocolType.GetOtherPlayerData, new RequestOtherList { uid = uid, keys = keys });

    public void RequestVersion(string[] keys) => _progress[Send(HttpProtocolType.Version, new RequestList { keys = keys })] = null;

    public void RequestDataVersion() => RequestVersion([.. DataManagerPool.Instance.Models.Values.Where(model => model.isAutoSyn).Select(model => model.DataKey)]);

    public void SendGameData(Dictionary<string, string> datas)
    {
        // Comes before sending, so that a copy counts even if its answer is lost.
        GameDataVersionMgr.Instance.OnUploading();
        _progress[Send(HttpProtocolType.UpLoadPlayerData, new RequestSendGameData { Datas = datas })] = datas;
    }

    /// <summary>
    /// While an upload is open this is true for every key, not only for those in it.
    /// </summary>
    public bool IsUploading(string key) => _gathered.ContainsKey(key) || HasUpload;

    public void DropProgress()
    {
        _gathered.Clear();
        _stale.UnionWith(_progress.Keys);
        _progress.Clear();
    }

    public void SendGameDataItem(string key, string data)
    {
        _gathered[key] = data;
        SendIn(UpdatesToGather);
    }

    public int RequestCutoverLoginData(string? userId, string? guestUserId, long guestUid) =>
        Send(HttpProtocolType.CutoverLogin, new CutoverLoginData { userId = userId, guestUserId = guestUserId, guestUid = guestUid });

    public int RequestCutoverLoginData(string? userId, string? guestUserId, long guestUid, bool keepGuestUserId, string? attachment) =>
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

    /// <summary>
    /// Entries are removed during the loop, which Dictionary permits. Adding one would break the
    /// enumeration, so Repeat only refills _gathered and leaves sending until after the loop.
    /// </summary>
    public override void Update()
    {
        base.Update();
        // RemoveAllWebRequests also cancels uploads, which then never get an answer.
        foreach (var (id, datas) in _progress)
            if (!WebRequestManager.Instance.HaveWebRequest(id) && _progress.Remove(id) && datas is not null)
                Repeat(datas);
        if (!_isPending)
            return;
        if (_countdown > 0)
            _countdown--;
        else if (!HasUpload) // two uploads at once could arrive in the wrong order
            SendGathered();
    }

    /// <summary>Must be called before the token changes, because the collected data belongs to the old login.</summary>
    internal void EndLogin()
    {
        // Sent even if another upload is open. DropProgress then disowns it, so a failure isn't
        // repeated under the next login.
        SendGathered();
        DropProgress();
    }

    protected override void OnResponse(int kind, BrevonetEventArgs args)
    {
        if (kind != 0 && args is WebRequestBaseEventArgs request)
        {
            if (_stale.Remove(request.SerialId))
                return;
            // Removed before the base class gets the answer, so that IsUploading no longer counts
            // this upload.
            if (_progress.Remove(request.SerialId, out var datas) && datas is not null && HttpAnswer.IsMissing(args))
                Repeat(datas);
        }
        base.OnResponse(kind, args);
    }

    private void Repeat(Dictionary<string, string> datas)
    {
        // TryAdd keeps a value collected since the failed upload, because it is newer.
        foreach (var (key, data) in datas)
            _gathered.TryAdd(key, data);
        SendIn(UpdatesToRepeat);
    }

    private void SendIn(int updates)
    {
        // A wait can only get shorter: with 600 left a new change cuts it to 3, and with 1 left it
        // stays 1, so steady changes can't postpone the upload.
        _countdown = _isPending ? Math.Min(_countdown, updates) : updates;
        _isPending = true;
    }

    private void SendGathered()
    {
        _isPending = false;
        if (_gathered.Count == 0)
            return;
        var datas = _gathered;
        // A new dictionary instead of Clear, because _progress keeps the sent one for a repeat.
        _gathered = [];
        SendGameData(datas);
    }

    private int Send(HttpProtocolType type, IRequesData? request) => Send((int)type, request);
}
