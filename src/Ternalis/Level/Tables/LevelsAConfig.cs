using Brevonet;

namespace Ternalis;

/// <summary>A level's rewards and appearance. <see cref="IndentLvConfig"/> has the contents of the board.</summary>
public class LevelsAConfig : BaseConfig
{
    public int id;
    public int duration; // 0 or less: no time limit; otherwise IndentLvConfig has the seconds
    public int itemCount; // below 30, toys start further apart
    public int itemTypeCount;
    public string[] unlockedItems = []; // models that are new in this level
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
