namespace Ternalis.UI.MineGameMain;

public enum HomePlace
{
    Left, // room for four entries, like the right column
    Right,
    BelowLevel, // room for one entry, as wide as the level number
}
