using Brevonet;

namespace Ternalis;

/// <summary>The awards of the wheel. Their places in the table are those on the wheel.</summary>
public sealed class TurntableAwardConfigManager : BaseInstance<TurntableAwardConfigManager>
{
    private static Dictionary<int, TurntableAwardConfig> Table => ConfigMgr.Instance.dicTurntableAward;

    public List<TurntableAwardConfig> GetTurntableAwardList() => [.. Table.Values];

    public TurntableAwardConfig? GetTurntableAwardConfigByID(int id) => Table.GetValueOrDefault(id);

    public TurntableAwardConfig? GetTurntableAwardConfigByIndex(int index) => Table.Values.ElementAtOrDefault(index);

    /// <summary>Nothing, or one award. Lives are minutes without limit.</summary>
    public List<PropBean> GetTurntableAward(TurntableAwardConfig? row) => row switch
    {
        { propID: > 0 } => [new PropBean { PropID = row.propID, PropCount = row.coinAward }],
        { coinAward: > 0 } => [new PropBean { PropID = (int)PropType.Coin, PropCount = row.coinAward }],
        _ => [],
    };

    /// <param name="lot">1 to 1000.</param>
    /// <returns>The place of the award that the lot falls on; 0 when there is none.</returns>
    public int GetTurntableAwardIndexByProbaly(int lot) =>
        Math.Max(0, GetTurntableAwardList().FindIndex(row => row.awardProbaly is [var first, var last, ..] && first <= lot && lot <= last));
}
