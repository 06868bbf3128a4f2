using Brevonet;
using Ternalis.UI;

namespace Ternalis;

/// <summary>An offer of the festival's shop: one prop for another.</summary>
public sealed class ExchangeConfig : BaseConfig
{
    public int ExchangeID;
    public string ExchangeName = "";

    /// <summary>An <see cref="ExchangeProductType"/>.</summary>
    public int ExchangeType;

    public int ExchangeProductSort;

    /// <summary>1: available.</summary>
    public int ExchangeProductState;

    /// <summary>An <see cref="Ternalis.ExchangeChannel"/>.</summary>
    public int ExchangeChannel;

    public int ExchangeMax;
    public string ExchangeProductImg = "";
    public int CostPropID;
    public int CostPropCount;
    public int AwardPropID;
    public int AwardPropCount;
    public string AwardPropDescribe = "";

    /// <summary>For lives, the count is seconds without limit.</summary>
    public Reward Award => AwardPropID == (int)PropType.HP
        ? new(PropType.HP, 0, TimeSpan.FromSeconds(AwardPropCount))
        : new((PropType)AwardPropID, AwardPropCount);

    public string AwardText => AwardPropID == (int)PropType.HP ? GameHelper.ConvertSecondToDateString(AwardPropCount) : GiftText.Times(AwardPropCount);

    public ExchangeProductType Kind => (ExchangeProductType)ExchangeType;

    public override object UniqueID => ExchangeID;
}
