using Brevonet;

namespace Ternalis;

// Awards have the same order as on the wheel's picture.
public sealed class TurntableAwardConfigManager : BaseInstance<TurntableAwardConfigManager>
{
    private static Dictionary<int, TurntableAwardConfig> Table => ConfigMgr.Instance.dicTurntableAward;

    public List<TurntableAwardConfig> GetTurntableAwardList() => [.. Table.Values];

    public TurntableAwardConfig? GetTurntableAwardConfigByID(int id) => Table.GetValueOrDefault(id);

    public TurntableAwardConfig? GetTurntableAwardConfigByIndex(int index) => Table.Values.ElementAtOrDefault(index);

    public List<PropBean> GetTurntableAward(TurntableAwardConfig? row) => row switch // one or none; for lives, the count is minutes without limit
    {
        { propID: > 0 } => [new PropBean { PropID = row.propID, PropCount = row.coinAward }],
        { coinAward: > 0 } => [new PropBean { PropID = (int)PropType.Coin, PropCount = row.coinAward }],
        _ => [],
    };

    // For a lot from 1 to 1000.
    public int GetTurntableAwardIndexByProbaly(int lot) =>
        Math.Max(0, GetTurntableAwardList().FindIndex(row => row.awardProbaly is [var first, var last, ..] && first <= lot && lot <= last));
}
