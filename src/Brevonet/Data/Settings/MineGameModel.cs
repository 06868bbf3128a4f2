namespace Brevonet;

/// <summary>The current game mode.</summary>
public enum MineGameModel
{
    None,
    LevelModel,
    InterminableModel,
    PVPModel,
    Customize,
}
