using System.Globalization;
using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Who the player is to the rank and guild servers, the rank lists as far as they are known, and what their places pay.</summary>
[ModelRegister("Ternalis")]
public sealed class RankModel : SavedModel<RankData>
{
    public string DeviceId => AppInfoManager.Instance.GetDeviceId() is { Length: > 0 } id ? id : data.EditorDeviceId;

    public int LastSynchronizeStart { get => data.lastSynchronizeStart; set => data.lastSynchronizeStart = value; }

    public GetRankResponseData WEEKLYRankResponseData { get; set; } = new();

    public GetRankResponseData LastWeekData { get; set; } = new();

    /// <summary>Of all time.</summary>
    public GetRankResponseData RankRsponseData { get; set; } = new();

    /// <summary>By place, and then by how often it has been reached: 1, 2, 3.</summary>
    public Dictionary<int, Dictionary<int, List<PropData>>> RankAwardData { get; } = [];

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
        // Random, so that no two players share an id.
        data.EditorDeviceId = $"{Guid.NewGuid():N}";
        SaveSoon();
    }

    /// <param name="rewards">"2001-300": a prop and how many of it.</param>
    private static List<PropData> Read(string[] rewards) =>
    [
        .. rewards.Select(static reward => reward.Split('-')).Select(static parts => new PropData
        {
            PropId = int.Parse(parts[0], CultureInfo.InvariantCulture),
            Count = int.Parse(parts[1], CultureInfo.InvariantCulture),
        }),
    ];
}
