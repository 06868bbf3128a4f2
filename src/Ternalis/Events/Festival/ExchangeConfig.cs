using Brevonet;

namespace Ternalis;

/// <summary>One prop for another.</summary>
public sealed class ExchangeConfig : BaseConfig
{
    public const int Item = 1;
    public const int Coupon = 2;

    public int ExchangeID;
    public string ExchangeName = "";

    /// <summary><see cref="Item"/>, <see cref="Coupon"/>, or 3 for what is of use only in the festival.</summary>
    public int ExchangeType;

    public int ExchangeProductSort;

    /// <summary>1: on offer.</summary>
    public int ExchangeProductState;

    public int ExchangeChannel;
    public int ExchangeMax;
    public string ExchangeProductImg = "";
    public int CostPropID;
    public int CostPropCount;
    public int AwardPropID;
    public int AwardPropCount;
    public string AwardPropDescribe = "";

    public override object UniqueID => ExchangeID;
}
