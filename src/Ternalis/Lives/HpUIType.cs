namespace Ternalis;

/// <summary>Why the window of lives opens.</summary>
public enum HpUIType
{
    Normal,

    /// <summary>A level can't begin without a life.</summary>
    NoBlood,

    Before,
}
