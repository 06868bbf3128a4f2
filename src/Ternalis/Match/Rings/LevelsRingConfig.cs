/*
 * Holds the settings of one ring level, identified by id. The arrays start empty, so they aren't
 * null if left unset.
 */
using Brevonet;

namespace Ternalis;

public sealed class LevelsRingConfig : BaseConfig
{
    public int id;
    public int duration;
    public int itemCount;
    public int itemTypeCount;
    public string[] unlockedItems = [];
    public int buildStar;
    public int[] coinRange = [];
    public int PigCionCount;
    public int[] Riddles = [];
    public int Hard;
    public int Special;
    public int RingCount;

    public override object UniqueID => id;
}
