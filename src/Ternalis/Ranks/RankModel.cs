using System.Globalization;
using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>The player's id for the rank and guild servers, the loaded rank lists, and the rewards for their places.</summary>
[ModelRegister("Ternalis")]
public sealed class RankModel : SavedModel<RankData>
{
    public string DeviceId => AppInfoManager.Instance.GetDeviceId() is { Length: > 0 } id ? id : data.EditorDeviceId;

    public int LastSynchronizeStart { get => data.lastSynchronizeStart; set => data.lastSynchronizeStart = value; }

    public GetRankResponseData WEEKLYRankResponseData { get; set; } = new();

    public GetRankResponseData LastWeekData { get; set; } = new();

    public GetRankResponseData RankRsponseData { get; set; } = new(); // of all time

    public Dictionary<int, Dictionary<int, List<PropData>>> RankAwardData { get; } = []; // key: the place, then how often it has been reached (1 to 3)

    public void InitRankAwardConfig()
    {
        RankAwardData.Clear();
        foreach (var row in ConfigMgr.Instance.dicRankAward.Values)
            RankAwardData[row.id] = new() { [1] = Read(row.reward_1), [2] = Read(row.reward_2), [3] = Read(row.reward_3) };
    }

    protected override void Complete()
    {
        InitRankAwardConfig();
        if (data.EditorDeviceId.Length > 0)
            return;
        // Random, so that every player has a different id.
        data.EditorDeviceId = $"{Guid.NewGuid():N}";
        SaveSoon();
    }

    // "2001-300" is a prop's id and its count.
    private static List<PropData> Read(string[] rewards) =>
    [
        .. rewards.Select(static reward => reward.Split('-')).Select(static parts => new PropData
        {
            PropId = int.Parse(parts[0], CultureInfo.InvariantCulture),
            Count = int.Parse(parts[1], CultureInfo.InvariantCulture),
        }),
    ];
}
