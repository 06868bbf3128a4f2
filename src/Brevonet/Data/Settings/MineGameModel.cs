namespace Brevonet;

/// <summary>The mode that is being played.</summary>
public enum MineGameModel
{
    None,
    LevelModel,
    InterminableModel,
    PVPModel,
    Customize,
}
