/*
 * Update drives two things from the game's clock: a poll at a fixed interval, and one check of the
 * weekly race as soon as the server's time is known. Both keep their progress in State. The
 * Request methods run their callback before they return, so callers must be ready for the answer
 * at once.
 */
using Brevonet;

namespace Ternalis;

/// <summary>Polls the guild server, and answers locally the requests that the server doesn't support.</summary>
public static class GuildFakeServer
{
    private const float PollEvery = 30;

    private static readonly PerGame<State> Now = new(() => new State());

    /// <summary>
    /// GuildModel.WeekIndex goes back as many days as this array has entries, so they must run from
    /// Monday without a gap. With two, Tuesday falls on last week's Sunday, and Wednesday on this
    /// week's Monday.
    /// </summary>
    public static int[] rewardDay { get; } = [1, 2]; // days on which last week's star race pays; 0 is Sunday

    public static void Update(float elapsed, float realElapsed)
    {
        var state = Now.Value;
        state.SincePoll += elapsed;
        if (state.SincePoll >= PollEvery)
        {
            state.SincePoll = 0;
            if (CLog.IsShowLog)
                CLog.Log($"每30秒定时更新玩家公会信息+{Guilds.GetUserInfo()?.askHpTime}");
            GuildNetControl.I.UserGuildRequest();
            GuildNetControl.I.GuildOnlinePingRequest();
        }
        if (state.HasCheckedWeek || TimeUtil.severTime <= 0)
            return;
        CLog.Log("拿到了服务器时间开始发奖励");
        // Set before the call, so that the check runs once until RequestQuitGuild clears the flag.
        state.HasCheckedWeek = true;
        GuildNetControl.I.AutoUpdateRank();
    }

    public static string DataToJsonStr(string? text) => NestedJson.Unwrap(text);

    public static void RequestJoinGuild(string guildId, Action<bool> callback) => callback(true);

    public static void RequestHelpOther(Action<bool> callback) => callback(true);

    public static void RequestReveive(Action<bool> callback) => callback(true);

    public static void RequestHelpReg(Action<string> callback) => callback("");

    public static void RequestQuitGuild(string guildId, Action<bool> callback)
    {
        // Lets the next Update check the week again, because leaving a guild also clears the time
        // of the last check.
        Now.Value.HasCheckedWeek = false;
        callback(true);
    }

    private sealed class State
    {
        public float SincePoll;
        public bool HasCheckedWeek;
    }
}
