/*
 * Every guild request goes out through Send under the number of its GuildNetProtocolType, and
 * OnAnswer keeps one handler per type for the text that comes back. OnInit registers the standing
 * handlers, while requests with a callback set theirs anew just before sending. The handlers check
 * the answer's code, update the shared state in Guilds and announce the change with GuildMessages,
 * which the windows listen to. Begin sends the first two requests once the home screen has loaded,
 * so OnInit must have run by then.
 */
using System.Globalization;
using Brevonet;
using Brevonet.Console;
using Diorama;
using Ternalis.UI;
using Ternalis.UI.MainMenu;

namespace Ternalis;

/// <summary>Sends requests to the guild server. Coins only change once it has confirmed a request, in its answer or in a later update of the guild.</summary>
public sealed partial class GuildNetControl : ControlBase<GuildNetControl>
{
    private const int LivesOfGuild = 9001;

    // Seconds to wait after the home screen has appeared.
    private const float AfterHome = 1;

    /// <summary>
    /// The handler now registered for each type. It is kept because removing a handler needs the
    /// same delegate that was registered.
    /// </summary>
    private readonly Dictionary<GuildNetProtocolType, Action<string>> _answers = [];
    /// <summary>
    /// Cancelled by Begin at the first Loaded message, so that coming home again doesn't repeat the
    /// first requests.
    /// </summary>
    private readonly CancellationTokenSource _begun = new();

    /// <summary>
    /// The device's id is the player's key on the server and in a guild's members.
    /// </summary>
    private static string Uid => Models.Get<RankModel>().DeviceId;

    public override void OnInit()
    {
        GuildMessages.AddRequests.Listen(HandleGuildChatMessage);
        GuildMessages.AddHelpers.Listen(HandleGuildHelpMessage);
        FrameMessages.Refused.Listen(OnHttpServerError);
        // UserGuildResponse measures the age of the last change from this. With a timeout of 10
        // seconds and a join at 100, a "no guild" answer at 105 is ignored, while one at 111 makes
        // the player leave.
        GuildMessages.MembershipChanged.Listen(() => _changedAt = Clock.AlwaysNow);
        // Addresses stay registered when the player returns to the menu of games and starts this one again.
        foreach (var type in Enum.GetValues<GuildNetProtocolType>().Where(static type => HttpUrl.GetUrl((int)type) is null))
            HttpUrl.AddUrl((int)type, GuildConsts.GetUserNetProtocolURL((int)type), false);
        OnAnswer(GuildNetProtocolType.GET_LIST, GuildListResponse);
        OnAnswer(GuildNetProtocolType.GET_QUERY, UserGuildResponse);
        OnAnswer(GuildNetProtocolType.SEND_DISSOLVE, static text => IResponseData.Read<IResponseData>(text));
        OnAnswer(GuildNetProtocolType.SEND_MENBEREXT, static text => Note("更新玩家数据返回 ", text));
        OnAnswer(GuildNetProtocolType.GET_HELPQUERY, static text => Note("拉取体力列表返回", text));
        OnAnswer(GuildNetProtocolType.SEND_OINlINEPING, OnOnlinePingResponse);
        // The first requests wait until the home screen is shown.
        HomeMessages.Loaded.ListenUntil(_begun.Token, Begin);
    }

    /// <summary>
    /// GuildFakeServer only advances while the player is in a guild.
    /// </summary>
    public override void Updata(float elapsed, float realElapsed)
    {
        if (Guilds.HaveGuild())
            GuildFakeServer.Update(elapsed, realElapsed);
    }

    public override void OnDispose()
    {
        foreach (var (type, handle) in _answers)
            HttpNetAcion.RemoveResponseActcion((int)type, handle);
    }

    public string GetDeviceId() => Uid;

    public void WeekDataStarAdd(int stars) => Guilds.WeekDataStarAdd(stars);

    public void GuildListRequest() => Send(GuildNetProtocolType.GET_LIST, null);

    /// <summary>
    /// The answer reaches UserGuildResponse, which can also repair the local state: it enters a
    /// guild this device didn't know of, or leaves one the server no longer confirms.
    /// </summary>
    public void UserGuildRequest() => Send(GuildNetProtocolType.GET_QUERY, new SendUserGuildData { mode = SendUserGuildData.ByMember, arg = Uid });

    /// <summary>
    /// Uses the same type as the player's own query, so both answers arrive in UserGuildResponse.
    /// TakeIn tells them apart by the guild's id and only sends Described for a foreign guild.
    /// </summary>
    public void OtherGuildRequest(string guildId) => Send(GuildNetProtocolType.GET_QUERY, new SendUserGuildData { mode = SendUserGuildData.ById, arg = guildId });

    /// <summary>
    /// The answer to the ping leads to GuildOnlineNumRequest, so one call also refreshes the number
    /// of members online.
    /// </summary>
    public void GuildOnlinePingRequest()
    {
        if (Guilds.HaveGuild())
            Send(GuildNetProtocolType.SEND_OINlINEPING, new SendUpdateExtData { uid = Uid });
    }

    /// <summary>
    /// With a null callback the number goes to Guilds.UpdateOnlineNum. Unlike the other callbacks
    /// here, this one isn't called when the server refuses.
    /// </summary>
    public void GuildOnlineNumRequest(string uid, Action<GuildOnlineResponse>? callback)
    {
        OnAnswer(GuildNetProtocolType.GET_ONLINENUM, text =>
        {
            Note("获取 *** 所加公会在线人数返回", text);
            var answer = IResponseData.Read<GuildOnlineResponse>(text);
            if (answer.code == 0)
                (callback ?? Guilds.UpdateOnlineNum)(answer);
        });
        Send(GuildNetProtocolType.GET_ONLINENUM, new SendUpdateExtData { uid = uid });
    }

    /// <summary>
    /// Coins are only compared with the price here. PayForGuild takes them once the guild is
    /// confirmed.
    /// </summary>
    public void GuildCreatorRequest(GuildInfo guild, Action<GuildCreatorResponse>? callback)
    {
        if (Player.Coins < GuildConsts.creatGuildCost)
        {
            Toast.Instance.Refuse("Lack of gold");
            return;
        }
        // Noted before sending, so that PayForGuild can still recognise and charge for the guild
        // if the answer is lost and a later query brings it.
        Guilds.NoteFounding(guild.name);
        OnAnswer(GuildNetProtocolType.SEND_CREATE, text =>
        {
            // The callback gets refusals too, and runs before the new guild is stored in Guilds.
            callback?.Invoke(IResponseData.Read<GuildCreatorResponse>(text));
            GuildCreatorResponse(text);
        });
        Send(GuildNetProtocolType.SEND_CREATE, new SendCreatGuildData
        {
            uid = Uid,
            name = guild.name,
            appliable = true,
            ext = Json.Instance.ToJson(guild.guildExtInfo ?? new()),
            creatorExt = Json.Instance.ToJson(Self(0)),
        });
    }

    public void QuitGuild(Action<IResponseData>? callback) => GuildLeavelRequest(callback);

    public void GuildLeavelRequest(Action<IResponseData>? callback)
    {
        // One handler serves all answers of this type, so a second call before the first answer
        // replaces the first callback.
        OnAnswer(GuildNetProtocolType.SEND_LEAVE, text =>
        {
            var answer = IResponseData.Read<IResponseData>(text);
            // Runs before Leave, so Guilds still holds the old guild here. When the player
            // switches guilds, the request to join the next one is sent from this callback.
            callback?.Invoke(answer);
            if (answer.code == 0)
                Leave();
        });
        // Settle unpaid helps first, because the server forgets them when the player leaves.
        if (Guilds.AwaitsPay)
            UserGuildRequest();
        Send(GuildNetProtocolType.SEND_LEAVE, new SendGuildDissloveData { uid = Uid });
    }

    public void JoinGuild(string guildId, Action<GuildCreatorResponse>? callback) => GuildApplyGuildRequest(guildId, callback);

    public void GuildApplyGuildRequest(string guildId, Action<GuildCreatorResponse>? callback)
    {
        OnAnswer(GuildNetProtocolType.SEND_APPLY, text =>
        {
            Note("加入公会返回 ", text);
            var answer = IResponseData.Read<GuildCreatorResponse>(text);
            // Called for refusals as well, and before Enter stores the guild or, after a refusal,
            // asks which guild the player is in.
            callback?.Invoke(answer);
            Enter(answer);
        });
        Send(GuildNetProtocolType.SEND_APPLY, new SendApplyGuildData { guildId = guildId, uid = Uid, applyExt = Self(0) });
    }

    /// <summary>
    /// PayForHelp calls this after counting the new helps, so the server receives the raised weekly
    /// number. Without an own entry it sends 0.
    /// </summary>
    public void GuildUpdateExtRequest()
    {
        if (Guilds.HaveGuild())
            Send(GuildNetProtocolType.SEND_MENBEREXT, new SendUpdateExtData { uid = Uid, ext = Self(Guilds.GetUserInfo()?.guildNumInfo?.extData.weekHelp ?? 0) });
    }

    public void GuildHelpRegRequest(Action? callback)
    {
        // The server time serves as the request's id. The invariant culture keeps its text the
        // same in every language setting.
        var id = TimeUtil.severTime.ToString(CultureInfo.InvariantCulture);
        OnAnswer(GuildNetProtocolType.SEND_HELPREG, text =>
        {
            callback?.Invoke();
            Note("请求体力返回", text);
            if (IResponseData.Read<IResponseData>(text).code != 0)
                return;
            // The request is only recorded after code 0, under the same id that was sent as funId.
            Guilds.NoteRequest(id);
            GuildMessages.RequestsChanged.Send();
            ItemReports.Get(LivesOfGuild, GoldsType.Hp, 1, Player.HpValue);
        });
        Send(GuildNetProtocolType.SEND_HELPREG, new SendHelpRegData { uid = Uid, funId = id, funCount = GuildConsts.maxHelpTime });
    }

    /// <summary>Callers check <see cref="GuildModel.TrytoHelp"/> first.</summary>
    public void RequestHelpOhter(string memberUid, string funId, Action? callback)
    {
        // Must come before sending: TakeHelp looks for this note when the answer arrives, and
        // TakeKnownHelps can settle it from the guild's data if no answer does.
        Guilds.NoteHelp(funId, memberUid);
        OnAnswer(GuildNetProtocolType.SEND_HELPUPDATE, text =>
        {
            callback?.Invoke();
            Note("帮助别人增加体力 ", text);
            // The answer says which help it confirms. After two quick ones, it may be the first.
            // A refused help may have been counted before, for example if that answer was lost. The guild's data shows it.
            if (IResponseData.Read<GuildHelpResponse>(text) is { code: 0, data: { } help } && Guilds.TakeHelp(help.funId, help.memberUid))
                PayForHelp(1);
            else
                UserGuildRequest();
        });
        GuildHelpUpdateRequest(new SendHelpRegData { memberUid = memberUid, uid = Uid, funId = funId });
    }

    public void GuildHelpUpdateRequest(SendHelpRegData help) => Send(GuildNetProtocolType.SEND_HELPUPDATE, help);

    /// <summary>
    /// Runs the weekly check when at least one day has passed, or when the stored time of the last
    /// check lies ahead of the server time, a case that the day count alone might miss.
    /// </summary>
    public void AutoUpdateRank()
    {
        var days = TimeUtil.TicksDayDiff(TimeUtil.severTime, Guilds.WeekCheckedAt);
        if (days >= 1 || Moments.IsAhead(Guilds.WeekCheckedAt, TimeUtil.severTime))
            Guilds.AutoUpdateRank(days);
    }

    public void PrepreDataShowGuildDetail(string guildId) => ShowGuildDetail(guildId);

    public void ShowGuildDetail(string guildId) => FUIManager.Instance.Show<FGuildIDetailsUI>(guildId);

    /// <summary>
    /// Marks the prize as received and gives the items: a reward_item of 2 means two of each prop
    /// in Player.allPropList, and 0 opens no box.
    /// </summary>
    public void ReceiveReward(GuildRankConfig row) => GuildFakeServer.RequestReveive(_ =>
    {
        Guilds.WeekDataReceivedReward();
        GuildMessages.NumbersChanged.Send();
        NLogger.Log("ReceiveReward");
        if (row.reward_item > 0)
            // The window gives the coins.
            UITool.FOpenBoxUI([.. Player.allPropList.Select(prop => new PropData { PropId = prop.id, Count = row.reward_item })]);
    });

    /// <summary>
    /// Only plays the sound and shows the message. Enter, which GuildCreatorResponse calls next,
    /// stores the guild and charges for it.
    /// </summary>
    public void CreatorGuild(GuildInfo guild)
    {
        Sounds.Play(AudioParams.AUDIO_GET_REWORD);
        Toast.Instance.FShow("Creator successful");
    }

    /// <summary>
    /// The first argument must be a list of GuildChatInfo. Other messages are dropped without a
    /// refresh.
    /// </summary>
    public void HandleGuildChatMessage(object[] args)
    {
        if (args is not [List<GuildChatInfo> requests, ..])
            return;
        Guilds.AddChatMessage(requests);
        GuildMessages.RequestsChanged.Send();
    }

    /// <summary>
    /// Works like HandleGuildChatMessage, but for a list of helpers.
    /// </summary>
    public void HandleGuildHelpMessage(object[] args)
    {
        if (args is not [List<GuildNumInfo> helpers, ..])
            return;
        Guilds.AddRandomHelp(helpers);
        GuildMessages.RequestsChanged.Send();
    }

    private static void Send(GuildNetProtocolType type, IRequesData? body) => HttpManager.Instance.Send((int)type, body);

    /// <summary>
    /// The player's own entry as the server stores it. Joining and founding pass 0, so the weekly
    /// helps start afresh in a new guild.
    /// </summary>
    private static GuildExtNumInfo Self(int weekHelp) => new() { name = RankControl.I.GetSelfNickName(), level = Player.CurLevel, weekHelp = weekHelp };

    // Sets the handler for a kind of request, replacing the former one.
    private void OnAnswer(GuildNetProtocolType type, Action<string> handle)
    {
        // The former handler goes first, or one answer would be handled twice.
        if (_answers.Remove(type, out var former))
            HttpNetAcion.RemoveResponseActcion((int)type, former);
        _answers.Add(type, handle);
        HttpNetAcion.SetResponseActcion((int)type, handle);
    }

    private void Begin()
    {
        _begun.Cancel();
        TimeUtil.SequenceCallBack(AfterHome, () =>
        {
            GuildListRequest();
            UserGuildRequest();
        }).OwnedBy(MineGameMain.Root);
    }
}
