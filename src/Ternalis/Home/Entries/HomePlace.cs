namespace Ternalis.UI.MineGameMain;

public enum HomePlace
{
    /// <summary>The left column has room for four entries, like the right one.</summary>
    Left,

    Right,

    /// <summary>One at a time, as wide as the level's number.</summary>
    BelowLevel,
}
