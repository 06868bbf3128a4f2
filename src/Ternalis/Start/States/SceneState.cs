/*
 * Separates home from board; GameConstructor begins a level only in Game.
 */
namespace Ternalis;

public enum SceneState
{
    Main,

    Game,
}
