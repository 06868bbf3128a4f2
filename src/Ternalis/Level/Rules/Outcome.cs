/*
 * LevelRules.Tick can return ComboOver and TimeUp together, so test single flags.
 */
namespace Ternalis;

[Flags]
public enum Outcome
{
    None = 0,
    Won = 1,
    TimeUp = 2,
    ComboOver = 4,
}
