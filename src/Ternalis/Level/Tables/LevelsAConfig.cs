using Brevonet;

namespace Ternalis;

/// <summary>A level's rewards and appearance. <see cref="IndentLvConfig"/> has the contents of the board.</summary>
public class LevelsAConfig : BaseConfig
{
    public int id;

    /// <summary>0 or less: no time limit. Otherwise, <see cref="IndentLvConfig"/> has the seconds.</summary>
    public int duration;

    /// <summary>Below 30, toys start further apart.</summary>
    public int itemCount;

    public int itemTypeCount;

    /// <summary>Models that are new in this level.</summary>
    public string[] unlockedItems = [];

    public int buildStar;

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
