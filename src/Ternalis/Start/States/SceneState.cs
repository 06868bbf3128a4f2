namespace Ternalis;

/// <summary>Where the player is.</summary>
public enum SceneState
{
    /// <summary>At home.</summary>
    Main,

    /// <summary>At the board.</summary>
    Game,
}
