using System.Globalization;
using System.Reflection;
using Brevonet;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>All that is kept for the player: every field of his records, and his settings.</summary>
internal sealed class Progress
{
    public const string Settings = "Settings";

    private const string Language = "Language";
    private const string Past = "past";
    private const string Lives = "GameModel.hpValue";

    /// <summary>They change by themselves, with the hour or the day, or the server has them.</summary>
    private static readonly HashSet<string> Clocks =
    [
        "GameModel.TotalGameDuration", "GameModel.LastGameTimeTicks", "GameModel.LastHpRecoveryTime", "GameModel.CurDayOverLevels", "GameModel.LastRestartGameTime",
        "GameModel.ActivityDailyGiftProductID", "GameModel.HasBuyActivityDailyGift", "GameModel.ActivityNormalGiftProductID", "GameModel.HasBuyActivityNormalGift",
        "GameModel.ADS_State", "GameModel.ADS_enterState_time", "GameModel.videoLimitCount", "GameModel.videoLimitTime", "PropModel.LastVideoBuyPropDay", "PlayerModel.infiniteEndTime", "PlayerModel.hpRecoveryTime",
        "TurntableModel.LastLuckDrawDay", "TurntableModel.TodayLuckDrawNumber", "TurntableModel.openBoxCount",
        "RingModel.canChangeLevel", "PopGiftModel.popGiftList", "GuildModel.guildHallList", "GuildModel.userGuildInfo",
        "GuildModel.lastGetTimeStamp", "GuildModel.weekEffetData", "GameModel.weekTempSTATICSTARS",
    ];

    /// <summary>What was found counts until the round's end.</summary>
    private static readonly string[] Hunts = ["ActivityModel.CoinCollect", "ActivityModel.ModelCollect"];

    private readonly Dictionary<string, string> _values = new()
    {
        [Language] = $"{LangModule.LangTypeStatic}",
        [$"{Settings}.Volume"] = $"{GlobalData.MusicGameVolume}",
        [$"{Settings}.Vibration"] = $"{GlobalData.Vibration}",
    };

    /// <param name="models">They may be those of a game that has ended.</param>
    public Progress(IEnumerable<DataManagerBase> models)
    {
        foreach (var model in models)
            if (model.GetType().GetProperty("data", BindingFlags.Instance | BindingFlags.NonPublic)?.GetValue(model) is { } record)
                foreach (var field in record.GetType().GetFields())
                    _values[$"{model.DataKey}.{field.Name}"] = Describe(field.GetValue(record));
    }

    public static Progress Now() => new(DataManagerPool.Instance.Models.Values);

    /// <summary>
    /// The program was killed while it saved: all records must be as they were at one of these moments, and nothing from another one. Settings are saved by
    /// themselves.
    /// </summary>
    /// <returns>The place of the latest such moment.</returns>
    /// <exception cref="Fault"/>
    public int MustBeOneOf(IReadOnlyList<Progress> moments)
    {
        for (var i = moments.Count - 1; i >= 0; i--)
            if (FindLostRecords(moments[i]).Count == 0)
                return i;
        var details = moments.Select((moment, place) => $"{place}: {string.Join(", ", FindLostRecords(moment).Select(name => $"{name} was {moment._values[name]}, now {_values[name]}"))}");
        throw new Fault("A kill leaves everything as it was at one moment.", string.Join('\n', details));
    }

    /// <summary>The program ended between two moments: of each thing, either may have been the last to be saved. Lives may have come back since.</summary>
    /// <param name="records">Only these count; all of them when none is named.</param>
    /// <exception cref="Fault"/>
    public void MustFollow(Progress before, Progress after, params string[] records)
    {
        var lost = FindLost(before, after).FindAll(name => records.Length == 0 || records.Contains(name.Split('.')[0]));
        if (lost.Count > 0)
            throw new Fault("Nothing is lost when the program ends.", string.Join('\n', lost.Select(name => $"{name}: {before._values[name]}, {after._values[name]}, now {_values[name]}")));
    }

    private List<string> FindLostRecords(Progress moment) => FindLost(moment, moment).FindAll(static name => name != Language && !name.StartsWith(Settings, StringComparison.Ordinal));

    private List<string> FindLost(Progress before, Progress after) => [.. _values.Keys.Where(name => !Clocks.Contains(name) && !IsKept(name, before, after))];

    /// <summary>It doesn't matter when something has ended: new records have times of their own.</summary>
    private static string Describe(object? value)
    {
        var text = value is null ? "" : Json.Instance.ToJson(value);
        return IsPast(text) ? Past : text;
    }

    private static bool IsPast(string value) =>
        value.StartsWith('"') && DateTime.TryParse(value.Trim('"'), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) && time <= TimeUtil.DeviceNow;

    /// <summary>By time, or because the clock was put back so far that the round would take too long.</summary>
    private bool HasHuntEnded(string name, Progress before) =>
        Array.Find(Hunts, hunt => name.StartsWith(hunt, StringComparison.Ordinal)) is { } hunt && before._values[$"{hunt}CloseTime"] is var end
        && (end == Past || IsPast(end) || end != _values[$"{hunt}CloseTime"]);

    /// <summary>What has ended since then may have begun anew.</summary>
    private bool IsKept(string name, Progress before, Progress after)
    {
        var (now, one, other) = (_values[name], before._values[name], after._values[name]);
        return now == one || now == other || one == Past || IsPast(one) || HasHuntEnded(name, before) || name == Lives && int.Parse(now) >= Math.Min(int.Parse(one), int.Parse(other));
    }
}
