namespace Ternalis;

/// <summary>The kind of level that is being played.</summary>
public enum GameType
{
    Match,
    Ring,
    None,
}
