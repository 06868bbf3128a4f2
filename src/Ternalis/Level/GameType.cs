/*
 * StartGame picks Match or Ring and GoHome sets None; an unset field reads Match.
 */
namespace Ternalis;

public enum GameType
{
    Match,
    Ring,
    None,
}
