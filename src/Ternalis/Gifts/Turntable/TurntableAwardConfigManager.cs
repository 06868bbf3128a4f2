using Brevonet;

namespace Ternalis;

/// <summary>The awards of the wheel, in the same order as on its picture.</summary>
public sealed class TurntableAwardConfigManager : BaseInstance<TurntableAwardConfigManager>
{
    private static Dictionary<int, TurntableAwardConfig> Table => ConfigMgr.Instance.dicTurntableAward;

    public List<TurntableAwardConfig> GetTurntableAwardList() => [.. Table.Values];

    public TurntableAwardConfig? GetTurntableAwardConfigByID(int id) => Table.GetValueOrDefault(id);

    public TurntableAwardConfig? GetTurntableAwardConfigByIndex(int index) => Table.Values.ElementAtOrDefault(index);

    /// <summary>Returns one award or none. For lives, the count is minutes without limit.</summary>
    public List<PropBean> GetTurntableAward(TurntableAwardConfig? row) => row switch
    {
        { propID: > 0 } => [new PropBean { PropID = row.propID, PropCount = row.coinAward }],
        { coinAward: > 0 } => [new PropBean { PropID = (int)PropType.Coin, PropCount = row.coinAward }],
        _ => [],
    };

    /// <param name="lot">1 to 1000.</param>
    /// <returns>Index of the award for this lot; 0 if none matches.</returns>
    public int GetTurntableAwardIndexByProbaly(int lot) =>
        Math.Max(0, GetTurntableAwardList().FindIndex(row => row.awardProbaly is [var first, var last, ..] && first <= lot && lot <= last));
}
