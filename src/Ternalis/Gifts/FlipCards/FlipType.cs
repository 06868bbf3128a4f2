/*
 * Tells three kinds of flip apart; the default value 0 is none of them.
 */
namespace Ternalis;

public enum FlipType
{
    Free = 1,

    AD = 2,

    Coin = 3,
}
