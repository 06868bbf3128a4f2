namespace Ternalis;

/// <summary>Why the window for lives is opened.</summary>
public enum HpUIType
{
    Normal,

    /// <summary>The player wants to start a level but has no lives.</summary>
    NoBlood,

    Before,
}
