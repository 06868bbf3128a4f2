namespace Ternalis;

public enum SceneState
{
    /// <summary>At home.</summary>
    Main,

    /// <summary>At the board.</summary>
    Game,
}
