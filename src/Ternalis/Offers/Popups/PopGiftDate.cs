namespace Ternalis;

/// <summary>The state of all offers.</summary>
public sealed class PopGiftDate
{
    /// <summary>One per table row, in the same order.</summary>
    public List<PopGiftItem> popGiftList = [];

    /// <summary>Version of the table.</summary>
    public int version;

    /// <summary>True once the player has bought coins.</summary>
    public bool hasBuy_LittlePig;

    /// <summary>True when lost levels are no longer counted.</summary>
    public bool hasFail_3;

    public int failCount;
}
