namespace Ternalis;

public enum ExchangeProductType
{
    Game_Prop = 1,
    Coupon = 2,
    Activity_Prop = 3, // only useful during the festival
}
