/*
 * Looks up rows of the prop table, which is read from ConfigMgr at each call.
 */
using Brevonet;

namespace Ternalis;

public sealed class PropConfigManager : BaseInstance<PropConfigManager>
{
    private static Dictionary<int, PropsConfig> Table => ConfigMgr.Instance.dicProps;

    public PropsConfig? GetPropConfigByID(int id) => Table.GetValueOrDefault(id);

    /// <summary>
    /// Compares numbers, so Hp and TurnTableGift, both 7, select the same rows.
    /// </summary>
    public List<PropsConfig> GetPropListByType(GoldsType type) => [.. Table.Values.Where(row => row.type == (int)type)];

    public bool IsHpProp(PropsConfig row) => row.type == (int)GoldsType.CURRENCY && row.id == (int)PropType.HP;

    /// <summary>
    /// The first coupon listing exactly this product wins.
    /// </summary>
    public PropsConfig? GetCouponPropByProductKey(string? product) =>
        string.IsNullOrEmpty(product) ? null : GetPropListByType(GoldsType.Coupon).Find(row => row.propParams.Contains(product));
}
