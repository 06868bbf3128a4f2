namespace Ternalis;

/// <summary>The kinds of rows in <see cref="PropsConfig"/>, and of items in reports.</summary>
public enum GoldsType
{
    DEFAULT = 1,
    CURRENCY = 2,
    PROP = 3,
    STAR_CHEST = 4,
    LEVEL_CHEST = 5,

    /// <summary>The chest for coming back after days away.</summary>
    ReturnGift = 6,

    /// <summary>In reports.</summary>
    Hp = 7,

    /// <summary>In the table.</summary>
    TurnTableGift = 7,

    Coupon = 11,
    flip = 12,
}
