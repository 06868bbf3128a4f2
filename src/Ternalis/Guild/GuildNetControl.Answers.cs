using Brevonet;
using Diorama;

namespace Ternalis;

public sealed partial class GuildNetControl
{
    // Server code for "not in a guild". Not shown to the player.
    private const int NoGuild = 6005;

    // Id of the guild that the player left last.
    private string? _left;

    // When the player last joined or left a guild.
    private double _changedAt = double.NegativeInfinity;

    public void OnHttpServerError(object[] args)
    {
        CLog.Log(" HttpReceiveError ");
        if (args is [var code, var text, ..] && $"{code}" != $"{NoGuild}" && $"{text}" is { Length: > 0 } key)
            Toast.Instance.Refuse(key);
    }

    // Logs only the length of the answer, since it contains players' ids.
    private static void Note(string what, string text)
    {
        if (!CLog.IsShowLog)
            return;
        var answer = IResponseData.Read<IResponseData>(text);
        CLog.Log($"{what}{answer.code} {answer.msg} [{text.Length}]");
    }

    private void GuildListResponse(string text)
    {
        var answer = IResponseData.Read<GuildResponseData>(text);
        if (answer.code != 0)
            return;
        Guilds.UpdateGuildListData(answer);
        GuildMessages.NumbersChanged.Send();
    }

    private void UserGuildResponse(string text)
    {
        Note(" 查询玩家公会信息返回 ", text);
        var answer = IResponseData.Read<GuildCreatorResponse>(text);
        // A late answer may be from before he joined. If he really has no guild any more, a later one will say so.
        if (answer.code == NoGuild && Guilds.HaveGuild() && Clock.AlwaysNow - _changedAt > WebRequestManager.Instance.Timeout)
            Leave();
        if (answer.code == 0)
            TakeIn(answer.data!.guild);
        GuildOnlinePingRequest();
    }

    private void TakeIn(GuildInfo guild)
    {
        if (!Guilds.HaveGuild() && guild.id == _left && guild.members.ContainsKey(Uid))
        {
            // The player has left this guild since the request was sent. Ask again to find out whether he has rejoined.
            _left = null;
            PayForHelp(Guilds.TakeKnownHelps(guild));
            UserGuildRequest();
            return;
        }
        var own = Guilds.GetUserInfo()?.guilId;
        if (!Guilds.HaveGuild())
        {
            Guilds.UpdateGuildInfo(guild);
            GuildMessages.Described.Send(guild);
            if (!Guilds.HaveGuild())
                return;
            // This device doesn't know about the player's guild yet: the answer to joining or founding it was lost.
            PayForGuild(guild);
            GuildMessages.MembershipChanged.Send();
        }
        else if (guild.id != own)
        {
            CLog.Log("查看了及他人的公会");
            GuildMessages.Described.Send(guild);
            return;
        }
        else
        {
            // These may be the first numbers of a new race.
            Guilds.ResetWeekData();
            Guilds.UpdateGuildInfo(guild);
        }
        PayForHelp(Guilds.TakeKnownHelps(guild));
        GuildMessages.RequestsChanged.Send();
        GuildMessages.NumbersChanged.Send();
    }

    private void GuildCreatorResponse(string text)
    {
        Note("创建公会返回 ", text);
        var answer = IResponseData.Read<GuildCreatorResponse>(text);
        if (answer.code == 0)
            CreatorGuild(answer.data!.guild);
        Enter(answer);
    }

    private void Enter(GuildCreatorResponse answer)
    {
        if (answer.code != 0)
        {
            // The player may already be in a guild, if the answer to joining or founding it was lost.
            UserGuildRequest();
            return;
        }
        var guild = answer.data!.guild;
        Guilds.UpdateGuildInfo(guild);
        PayForGuild(guild);
        GuildMessages.MembershipChanged.Send();
        GuildOnlinePingRequest();
    }

    private void Leave()
    {
        _left = Guilds.GetUserInfo()?.guilId;
        Guilds.QuitUser();
        GuildMessages.MembershipChanged.Send();
    }

    // Charges for a founded guild. The player may have spent the coins while the answer was missing; then all he has left is taken.
    private static void PayForGuild(GuildInfo guild)
    {
        if (Guilds.TakeFounding(guild))
            Player.CoinChange(false, Math.Min(GuildConsts.creatGuildCost, Player.Coins));
    }

    private void PayForHelp(int helps)
    {
        if (helps == 0)
            return;
        GuildMessages.RequestsChanged.Send();
        new Reward(PropType.Coin, GuildConsts.HelpPay * helps).Give();
        for (var i = 0; i < helps; i++)
        {
            Toast.Instance.FShow("Get 3 Coins");
            Guilds.AddWeekHelp();
        }
        GuildUpdateExtRequest();
    }

    private void OnOnlinePingResponse(string text)
    {
        CLog.Log("SetResponseActcion++++++++");
        GuildOnlineNumRequest(Uid, null);
    }
}
