namespace Ternalis;

public enum ExchangeProductType
{
    Game_Prop = 1,
    Coupon = 2,

    /// <summary>Only useful during the festival.</summary>
    Activity_Prop = 3,
}
