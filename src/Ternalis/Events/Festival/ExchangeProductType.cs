namespace Ternalis;

/// <summary>What an exchange gives.</summary>
public enum ExchangeProductType
{
    Game_Prop = 1,
    Coupon = 2,

    /// <summary>Something that is of use only in the festival.</summary>
    Activity_Prop = 3,
}
