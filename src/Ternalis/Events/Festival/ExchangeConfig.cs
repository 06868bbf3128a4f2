using Brevonet;
using Ternalis.UI;

namespace Ternalis;

// An offer of the festival's shop: one prop for another.
public sealed class ExchangeConfig : BaseConfig
{
    public int ExchangeID;
    public string ExchangeName = "";
    public int ExchangeType; // an ExchangeProductType
    public int ExchangeProductSort;
    public int ExchangeProductState; // 1: available
    public int ExchangeChannel; // an ExchangeChannel
    public int ExchangeMax;
    public string ExchangeProductImg = "";
    public int CostPropID;
    public int CostPropCount;
    public int AwardPropID;
    public int AwardPropCount;
    public string AwardPropDescribe = "";

    // For lives, the count is seconds without limit, not minutes as in rewards.
    public Reward Award => AwardPropID == (int)PropType.HP
        ? new(PropType.HP, 0, TimeSpan.FromSeconds(AwardPropCount))
        : new((PropType)AwardPropID, AwardPropCount);

    public string AwardText => AwardPropID == (int)PropType.HP ? GameHelper.ConvertSecondToDateString(AwardPropCount) : GiftText.Times(AwardPropCount);

    public ExchangeProductType Kind => (ExchangeProductType)ExchangeType;

    public override object UniqueID => ExchangeID;
}
