namespace Ternalis.UI.MineGameMain;

public enum HomePlace
{
    /// <summary>Has room for four entries, like the right column.</summary>
    Left,

    Right,

    /// <summary>Has room for one entry, as wide as the level number.</summary>
    BelowLevel,
}
