namespace Ternalis;

public enum HpUIType
{
    Normal,

    /// <summary>The player wants to start a level but has no lives.</summary>
    NoBlood,

    Before,
}
