namespace Ternalis;

/// <summary>Another set of levels, which may take the place of the first.</summary>
public sealed class LevelsBConfig : LevelsAConfig;
