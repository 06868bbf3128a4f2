namespace Ternalis;

/// <summary>An alternative set of levels.</summary>
public sealed class LevelsCConfig : LevelsAConfig;
