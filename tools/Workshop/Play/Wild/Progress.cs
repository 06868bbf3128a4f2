using System.Globalization;
using System.Reflection;
using Brevonet;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>All saved data of the player: every field of his records, and his settings.</summary>
internal sealed class Progress
{
    public const string Settings = "Settings";

    private const string Language = "Language";
    private const string Past = "past";
    private const string Lives = "GameModel.hpValue";

    // Fields that change automatically with the hour or day, or are stored on the server.
    private static readonly HashSet<string> Clocks =
    [
        "GameModel.TotalGameDuration", "GameModel.LastGameTimeTicks", "GameModel.LastHpRecoveryTime", "GameModel.CurDayOverLevels", "GameModel.LastRestartGameTime",
        "GameModel.isInfinite_HP_Value",
        "GameModel.ActivityDailyGiftProductID", "GameModel.HasBuyActivityDailyGift", "GameModel.ActivityNormalGiftProductID", "GameModel.HasBuyActivityNormalGift",
        "GameModel.ADS_State", "GameModel.ADS_enterState_time", "GameModel.videoLimitCount", "GameModel.videoLimitTime", "PropModel.LastVideoBuyPropDay", "PlayerModel.infiniteEndTime", "PlayerModel.hpRecoveryTime",
        "TurntableModel.LastLuckDrawDay", "TurntableModel.TodayLuckDrawNumber", "TurntableModel.openBoxCount",
        "RingModel.canChangeLevel", "PopGiftModel.popGiftList", "GuildModel.guildHallList", "GuildModel.userGuildInfo",
        "GuildModel.lastGetTimeStamp", "GuildModel.weekEffetData", "GameModel.weekTempSTATICSTARS",
    ];

    // Finds count until the round ends.
    private static readonly string[] Hunts = ["ActivityModel.CoinCollect", "ActivityModel.ModelCollect"];

    private readonly Dictionary<string, string> _values = new()
    {
        [Language] = $"{LangModule.LangTypeStatic}",
        [$"{Settings}.Volume"] = $"{GlobalData.MusicGameVolume:G7}", // as it is stored
        [$"{Settings}.Vibration"] = $"{GlobalData.Vibration}",
    };

    // The models may belong to a game that has ended.
    public Progress(IEnumerable<DataManagerBase> models)
    {
        foreach (var model in models)
            if (model.GetType().GetProperty("data", BindingFlags.Instance | BindingFlags.NonPublic)?.GetValue(model) is { } record)
                foreach (var field in record.GetType().GetFields())
                    _values[$"{model.DataKey}.{field.Name}"] = Describe(field.GetValue(record));
    }

    public static Progress Now() => new(DataManagerPool.Instance.Models.Values);

    /// <summary>Checks the records after a kill during saving. They must equal one of these moments, without a mixture.</summary>
    /// <returns>The index of the latest matching moment.</returns>
    public int MustBeOneOf(IReadOnlyList<Progress> moments)
    {
        for (var i = moments.Count - 1; i >= 0; i--)
            if (FindLostRecords(moments[i]).Count == 0)
                return i;
        var details = moments.Select((moment, place) => $"{place}: {string.Join(", ", FindLostRecords(moment).Select(name => $"{name} was {moment._values[name]}, now {_values[name]}"))}");
        throw new Fault("A kill leaves everything as it was at one moment.", string.Join('\n', details));
    }

    /// <summary>Checks the progress after the program ended between two moments. Each value may come from either one.</summary>
    public void MustFollow(Progress before, Progress after, params string[] records)
    {
        var lost = FindLost(before, after).FindAll(name => records.Length == 0 || records.Contains(name.Split('.')[0]));
        if (lost.Count > 0)
            throw new Fault("Nothing is lost when the program ends.", string.Join('\n', lost.Select(name => $"{name}: {before._values[name]}, {after._values[name]}, now {_values[name]}")));
    }

    // Settings are saved separately, so they don't count.
    private List<string> FindLostRecords(Progress moment) => FindLost(moment, moment).FindAll(static name => name != Language && !name.StartsWith(Settings, StringComparison.Ordinal));

    private List<string> FindLost(Progress before, Progress after) => [.. _values.Keys.Where(name => !Clocks.Contains(name) && !IsKept(name, before, after))];

    // All past times count as equal, since new records contain their own.
    private static string Describe(object? value)
    {
        var text = value is null ? "" : Json.Instance.ToJson(value);
        return IsPast(text) ? Past : text;
    }

    private static bool IsPast(string value) =>
        value.StartsWith('"') && DateTime.TryParse(value.Trim('"'), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) && time <= TimeUtil.DeviceNow;

    // By time, or because the clock was put back so far that the round would take too long.
    private bool HasHuntEnded(string name, Progress before) =>
        Array.Find(Hunts, hunt => name.StartsWith(hunt, StringComparison.Ordinal)) is { } hunt && before._values[$"{hunt}CloseTime"] is var end
        && (end == Past || IsPast(end) || end != _values[$"{hunt}CloseTime"]);

    // Periods that have ended since may have restarted.
    private bool IsKept(string name, Progress before, Progress after)
    {
        var (now, one, other) = (_values[name], before._values[name], after._values[name]);
        // Lives may have been refilled since.
        return now == one || now == other || one == Past || IsPast(one) || HasHuntEnded(name, before) || name == Lives && int.Parse(now) >= Math.Min(int.Parse(one), int.Parse(other));
    }
}
