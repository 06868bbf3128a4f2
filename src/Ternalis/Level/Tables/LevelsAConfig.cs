using Brevonet;

namespace Ternalis;

/// <summary>A level's rewards and surroundings. What lies on the board is told by <see cref="IndentLvConfig"/>.</summary>
public class LevelsAConfig : BaseConfig
{
    public int id;

    /// <summary>0 or less: the level has no clock. Its seconds come from <see cref="IndentLvConfig"/>.</summary>
    public int duration;

    /// <summary>Below 30 the objects are born further apart.</summary>
    public int itemCount;

    public int itemTypeCount;

    /// <summary>Models that appear for the first time.</summary>
    public string[] unlockedItems = [];

    public int buildStar;

    /// <summary>What winning pays.</summary>
    public int coin;

    public int PigCionCount;
    public int flipCard;
    public int[] Riddles = [];
    public int PropCubeLevel;
    public int Hard;
    public int FallLevel;
    public int ShelterLevel;
    public int Ballon;
    public int HardUI;
    public int RingLevel;

    public override object UniqueID => id;
}
