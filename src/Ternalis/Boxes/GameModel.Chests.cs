/*
 * Reads chest and prop rows from the config by type and keeps the player's star and win-streak
 * counters, whose setters write through Save. Star steps run through the chest rows in a circle,
 * both when one chest is looked up and when needed stars are summed. The two Open methods pass
 * rows to ChestRoll, which returns the gifts.
 */
namespace Ternalis;

public sealed partial class GameModel
{
    private const int MostMagicBoxLevel = 3;

    public IReadOnlyList<PropsConfig> allPropList => RowsOf(GoldsType.PROP);
    public IReadOnlyList<PropsConfig> starChestList => RowsOf(GoldsType.STAR_CHEST);
    public IReadOnlyList<PropsConfig> returnChestList => RowsOf(GoldsType.ReturnGift);
    public IReadOnlyList<PropsConfig> turntableChestList => RowsOf(GoldsType.TurnTableGift);

    /// <summary>
    /// The comparison is strict: a prop with unlockedLevel 5 is first included at level 6.
    /// </summary>
    public IReadOnlyList<PropsConfig> UnlockedPropList => [.. allPropList.Where(row => row.unlockedLevel < CurLevel)];

    public int Stars // collected for the next star chest
    {
        get => data.Stars;
        set
        {
            // Has to come before Save, because it needs the old value: going from 10 to 13 adds 3,
            // and a lower value subtracts.
            TempRankStartsNumber += value - data.Stars;
            Save(ref data.Stars, value);
        }
    }

    public int StarBoxLevel { get => data.starBoxLevel; set => Save(ref data.starBoxLevel, value); }

    public int StarBoxCount => starChestList.Count;

    public int StepStar => StarsUpTo(StarBoxCount); // needed for all chests together

    // Consecutive wins, which add cubes to the board.
    public int MagicBoxLevel { get => data.magicBoxLevel; set => Save(ref data.magicBoxLevel, Math.Clamp(value, 0, MostMagicBoxLevel)); }

    /// <summary>
    /// Steps count from 0 and wrap around: with 4 rows, step 5 gives the row at index 1.
    /// </summary>
    public PropsConfig GetStarChestConfigByID(int step) => starChestList[step % StarBoxCount];

    public List<PropData> OpenTurnTableChest() => ChestRoll.OfTurntable(turntableChestList, UnlockedPropList);
    public List<PropData> OpenReturnChest() => ChestRoll.OfReturn(returnChestList, allPropList);

    private static List<PropsConfig> RowsOf(GoldsType type) => PropConfigManager.Instance.GetPropListByType(type);

    private int StarsUpTo(int chests)
    {
        var rows = starChestList;
        return Enumerable.Range(0, chests).Sum(step => rows[step % rows.Count].itemvalue);
    }
}
