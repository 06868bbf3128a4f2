/*
 * Searches the exchange table for the festival's shop. Lists and searches start from OfferedFor,
 * which keeps the available rows of one channel; the lookup by id skips that filter. The two
 * searches for a single offer also use the counts and announcements in ExchangeModel.
 */
using Brevonet;

namespace Ternalis;

public sealed class ExchangeConfigManager : BaseInstance<ExchangeConfigManager>
{
    private const int OnOffer = 1;

    private static ExchangeModel Exchanges => Models.Get<ExchangeModel>();

    public ExchangeConfig? GetExchangeConfigByID(int id) => ConfigMgr.Instance.dicExchange.GetValueOrDefault(id);

    public List<ExchangeConfig> GetExchangeListByCostProp(int prop, ExchangeChannel channel) => [.. OfferedFor(channel).Where(row => row.CostPropID == prop)];

    public List<ExchangeConfig> GetExchangeListByAwardProp(int prop, ExchangeChannel channel) => [.. OfferedFor(channel).Where(row => row.AwardPropID == prop)];

    /// <summary>
    /// Returns the first offer that the player can pay for and hasn't used up, or null. With 10
    /// props, a cost of 8 and a limit of 3, a row fits after two exchanges but not after the third.
    /// </summary>
    public ExchangeConfig? GetCanExchangeConfigByCostProp(int prop, ExchangeChannel channel)
    {
        var owned = Player.GetPropCount(prop);
        return GetExchangeListByCostProp(prop, channel).Find(row => owned >= row.CostPropCount && Exchanges.GetProductExchangeTimes(row.ExchangeID) < row.ExchangeMax);
    }

    /// <summary>
    /// Finds the first offer neither exchanged nor announced in this festival. The price isn't
    /// checked; ExchangeModel.NoteWhatIsAffordable does that with the result.
    /// </summary>
    public ExchangeConfig? GetUnExchangeConfigByCostProp(int prop, ExchangeChannel channel) =>
        GetExchangeListByCostProp(prop, channel).Find(row => Exchanges.GetProductExchangeTimes(row.ExchangeID) <= 0 && !Exchanges.IsPopupExchangeProductTip(row.ExchangeID));

    private static IEnumerable<ExchangeConfig> OfferedFor(ExchangeChannel channel) =>
        ConfigMgr.Instance.dicExchange.Values.Where(row => row.ExchangeProductState == OnOffer && row.ExchangeChannel == (int)channel);
}
