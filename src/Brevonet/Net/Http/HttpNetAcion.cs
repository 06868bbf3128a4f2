/*
 * Holds the handlers for each protocol id and the built-in reactions to server answers.
 * InitHandlers registers the built-in ones, games add theirs to the same lists, and HttpManager
 * fetches a list with FindHandlers and calls it with the answer's text. A typical built-in handler
 * parses the text into its reply type, then on code 0 sends a message or informs
 * GameDataVersionMgr, and otherwise logs the code.
 */
using Diorama;

namespace Brevonet;

/// <summary>Handles the server's answers by request id. Games add their own handlers, which receive the whole text, also of refusals.</summary>
public static class HttpNetAcion
{
    /// <summary>
    /// InitHandlers looks up each type from Heart to LoginForcedBind here and throws if one is
    /// missing, so a new type in that range needs an entry, even an empty one.
    /// </summary>
    private static readonly Dictionary<HttpProtocolType, Action<string>> Own = new()
    {
        [HttpProtocolType.Heart] = HeartNetAction,
        [HttpProtocolType.ServerTime] = ServerTimeNetAction,
        [HttpProtocolType.Login] = LoginNetAction,
        [HttpProtocolType.UpLoadPlayerData] = UpLoadPlayerDataNetAction,
        [HttpProtocolType.GetAllPlayerData] = GetAllPlayerDataNetAction,
        [HttpProtocolType.GetPlayerData] = GetPlayerDataNetAction,
        [HttpProtocolType.DeletePlayerData] = DeletePlayerDataNetAction,
        [HttpProtocolType.GetOtherPlayerData] = GetOtherPlayerDataNetAction,
        [HttpProtocolType.UploadCommonData] = UploadCommonDataNetAction,
        [HttpProtocolType.GetCommonData] = GetCommonDataNetAction,
        [HttpProtocolType.DeleteCommonData] = DeleteCommonDataNetAction,
        [HttpProtocolType.Version] = ReceiveGameDataVersion,
        [HttpProtocolType.UserIsExists] = ReceiveUserIsExists,
        [HttpProtocolType.CutoverLogin] = ReceiveCutoverLoginData,
        [HttpProtocolType.LoginOut] = LoginOutNetAction,
        [HttpProtocolType.UploadUserExt] = UploadUserExtNetAction,
        [HttpProtocolType.LoginForcedBind] = ReceiveForcedBind,
        [HttpProtocolType.DataUploaded] = DataUploadedNetAction,
        [HttpProtocolType.GetUserAttachment] = ReceiveUserAttachment,
    };

    /// <summary>
    /// One id can have several handlers; they are called in the order in which they were added.
    /// </summary>
    private static readonly PerSession<Dictionary<int, List<Action<string>>>> Handlers = new(() => []);

    public static void InitHandlers()
    {
        // Covers the values 1 to 17. DataUploaded and GetUserAttachment lie beyond, so they aren't
        // registered here; HandlerOf still returns their handlers.
        for (var type = HttpProtocolType.Heart; type <= HttpProtocolType.LoginForcedBind; type++)
            SetResponseActcion((int)type, Own[type]);
    }

    /// <summary>
    /// Adds to the existing handlers and replaces none. A handler added twice is called twice.
    /// </summary>
    public static void SetResponseActcion(int protocolId, Action<string> handler)
    {
        var handlers = Handlers.Value;
        if (!handlers.TryGetValue(protocolId, out var list))
            handlers.Add(protocolId, list = []);
        list.Add(handler);
    }

    public static void RemoveResponseActcion(int protocolId, Action<string> handler)
    {
        if (!Handlers.Value.TryGetValue(protocolId, out var handList))
        {
            CLog.NetLog("NetHtpp:移除失败，集合为空");
            return;
        }
        // Goes backwards so that RemoveAt doesn't shift entries still to be checked. Every equal
        // entry is removed. Delegates are equal if target and method are, so a lambda should be
        // kept in a variable by whoever adds it, to be removable.
        for (var i = handList.Count - 1; i >= 0; i--)
        {
            var isEqual = handList[i] == handler;
            CLog.NetLog($"action == handList[i]:{isEqual}");
            if (isEqual)
                handList.RemoveAt(i);
        }
    }

    /// <summary>
    /// Returns the live list, not a copy, so callers that run handlers should copy it first. A list
    /// emptied by removal is returned without a warning.
    /// </summary>
    public static List<Action<string>>? FindHandlers(int protocolId)
    {
        if (Handlers.Value.TryGetValue(protocolId, out var list))
            return list;
        CLog.Warning($"NetHtpp:协议号{protocolId} 没有找到相应的处理函数了");
        return null;
    }

    /// <summary>
    /// An empty handler still has a use: being registered, it keeps FindHandlers from warning about
    /// the answer.
    /// </summary>
    public static void HeartNetAction(string text) { }

    public static void ServerTimeNetAction(string text)
    {
        var reply = IResponseData.Read<ServerTimeReply>(text);
        // Unreadable answers stop here too, since their code is NoCode. Read also gives NoCode if
        // a reply with data lacks it, which is why the handlers can use data! after a code of 0.
        if (reply.code != 0)
        {
            CLog.Error($"ServerTimeNetAction错误{reply.code}");
            return;
        }
        var time = reply.data!.nowTime;
        MsgDispatcher.SendMessage(GlobalEventType.ReceiveServerTime, time);
        // Works on a copy, so a model may change the pool's collection while it takes the time.
        foreach (var model in DataManagerPool.Instance.Models.Values.ToArray())
            Guard.Run(() => model.ApplyServerTime(time), model.DataKey);
    }

    public static void LoginNetAction(string text)
    {
        var reply = IResponseData.Read<ResponseLoginInfo>(text);
        if (reply.code != 0)
        {
            CLog.Error($"LoginNetAction错误{reply.code}");
            return;
        }
        // The token is set before the message goes out, so that requests made by its listeners can
        // already carry it.
        HttpManager.Instance.SetTokenHeader(reply);
        MsgDispatcher.SendMessage(GlobalEventType.ReceiveLogin, reply.data!);
    }

    public static void UpLoadPlayerDataNetAction(string text)
    {
        var reply = IResponseData.Read<DataVersionReply>(text);
        if (reply.code == 0)
            GameDataVersionMgr.Instance.OnDataUploaded(reply.data!.version);
        else
            CLog.Warning($"UpLoadPlayerDataNetAction错误{reply.code}");
    }

    public static void GetAllPlayerDataNetAction(string text) { }

    public static void GetPlayerDataNetAction(string text)
    {
        var reply = IResponseData.Read<PlayerDataReply>(text);
        // Each key's text is joined with its version from the same answer, and all items are
        // handed over in one call.
        if (reply.code == 0)
            GameDataVersionMgr.Instance.ReceiveGameData([.. reply.data!.data.Select(pair => Item(pair.Key, pair.Value, reply.data.version))]);
        else
            CLog.Error($"GetPlayerDataNetAction错误{reply.code}");
    }

    public static void DeletePlayerDataNetAction(string text) { }

    public static void GetOtherPlayerDataNetAction(string text)
    {
        var reply = IResponseData.Read<OtherPlayerDataReply>(text);
        if (reply.code == 0)
            MsgDispatcher.SendMessage(GlobalEventType.ReceiveGetOtherGameData, reply.data!.uid, reply.data.data);
        else
            CLog.Error(reply.code);
    }

    public static void UploadCommonDataNetAction(string text) { }

    public static void GetCommonDataNetAction(string text) { }

    public static void DeleteCommonDataNetAction(string text) { }

    public static void ReceiveGameDataVersion(string text)
    {
        var reply = IResponseData.Read<DataVersionReply>(text);
        if (reply.code == 0)
            GameDataVersionMgr.Instance.ReceiveServerVersions(reply.data!.version);
        else
            CLog.Error(reply.code);
    }

    public static void ReceiveUserIsExists(string text) { }

    public static void ReceiveCutoverLoginData(string text)
    {
        var reply = IResponseData.Read<BindReply>(text);
        if (reply.code != 0)
        {
            CLog.Warning($"ReceiveCutoverLoginData错误{reply.code}");
            return;
        }
        // As after a login, the token comes before the message. Listeners get the raw text, not
        // the parsed reply.
        HttpManager.Instance.SetToken(reply.data!.token);
        MsgDispatcher.SendMessage(GlobalEventType.ServerBindOver, text);
    }

    public static void LoginOutNetAction(string text)
    {
        var reply = IResponseData.Read<LoginOutReply>(text);
        if (reply.code != 0)
            CLog.Error($"LoginOutNetActionc错误{reply.code}");
        // Sent after a refusal as well, so listeners always hear of the outcome: the server's
        // state on success, -1 otherwise.
        MsgDispatcher.SendMessage(GlobalEventType.ReceiveLoginOut, reply.code == 0 ? reply.data!.state : -1);
    }

    public static void UploadUserExtNetAction(string text) { }

    /// <summary>
    /// Sends the same message as ReceiveCutoverLoginData, but leaves the token header as it is.
    /// </summary>
    public static void ReceiveForcedBind(string text)
    {
        // A refusal isn't announced: the waiting login then ends with its own timeout.
        if (IResponseData.Read<BindReply>(text).code == 0)
            MsgDispatcher.SendMessage(GlobalEventType.ServerBindOver, text);
    }

    public static void DataUploadedNetAction(string text)
    {
        // Only the shared part is read, so a success without data counts here.
        var code = IResponseData.Read<IResponseData>(text).code;
        if (code == 0)
            MsgDispatcher.SendMessage(GlobalEventType.ReceiveDataUploaded);
        else
            CLog.Error($"DataUploadedNetAction错误{code}");
    }

    public static void ReceiveUserAttachment(string text)
    {
        var reply = IResponseData.Read<ResponseGetAttachement>(text);
        if (reply.code == 0)
            MsgDispatcher.SendMessage(GlobalEventType.ReceiveUserAttachment, reply.data!.list);
        else
            CLog.Error(reply.code);
    }

    public static void GetRankInfoNetAction(string text) { }

    public static void HitRankNetAction(string text) { }

    /// <summary>
    /// Reaches the built-in handler directly, whatever is registered. Throws for a type that has
    /// none.
    /// </summary>
    internal static Action<string> HandlerOf(HttpProtocolType type) => Own[type];

    internal static void Clear() => Handlers.Value.Clear();

    private static GameDataItem Item(string key, string text, Dictionary<string, int> versions)
    {
        var item = new GameDataItem { dataKey = key, JsonData = text };
        // A key without a version is still delivered; its versionNumber then keeps its initial
        // value.
        if (versions.TryGetValue(key, out var version))
            item.versionNumber = version;
        else
            CLog.Log($"GameData:[{key}]数据的服务器版本未找到");
        return item;
    }
}
