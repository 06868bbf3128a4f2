namespace Ternalis;

/// <summary>The state of all offers.</summary>
public sealed class PopGiftDate
{
    public List<PopGiftItem> popGiftList = []; // one per table row, in the same order
    public int version; // of the table
    public bool hasBuy_LittlePig; // true once the player has bought coins
    public bool hasFail_3; // true when lost levels are no longer counted
    public int failCount;
}
