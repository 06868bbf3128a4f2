/*
 * Each name gives the side of entry 0, then where the list grows.
 */
namespace Ternalis.UI.MainMenu;

public enum ScrollDirection
{
    TopToBottom,
    BottomToTop,
    LeftToRight,
    RightToLeft,
}
