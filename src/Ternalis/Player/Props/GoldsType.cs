namespace Ternalis;

/// <summary>Kinds of rows in <see cref="PropsConfig"/>, and of items in reports.</summary>
public enum GoldsType
{
    DEFAULT = 1,
    CURRENCY = 2,
    PROP = 3,
    STAR_CHEST = 4,
    LEVEL_CHEST = 5,

    /// <summary>The chest for returning players.</summary>
    ReturnGift = 6,

    /// <summary>Only in reports.</summary>
    Hp = 7,

    /// <summary>Only in the table.</summary>
    TurnTableGift = 7,

    Coupon = 11,
    flip = 12,
}
