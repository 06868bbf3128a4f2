namespace Ternalis;

/// <summary>How each offer stands, as it is stored.</summary>
public sealed class PopGiftDate
{
    /// <summary>One for each row of the table, in its order.</summary>
    public List<PopGiftItem> popGiftList = [];

    /// <summary>That of the table.</summary>
    public int version;

    /// <summary>Coins have been bought before.</summary>
    public bool hasBuy_LittlePig;

    /// <summary>Lost levels are no longer counted.</summary>
    public bool hasFail_3;

    public int failCount;
}
