namespace Ternalis;

// Kinds of rows in PropsConfig, and of items in reports.
public enum GoldsType
{
    DEFAULT = 1,
    CURRENCY = 2,
    PROP = 3,
    STAR_CHEST = 4,
    LEVEL_CHEST = 5,
    ReturnGift = 6,
    Hp = 7, // only in reports
    TurnTableGift = 7, // only in the table
    Coupon = 11,
    flip = 12,
}
