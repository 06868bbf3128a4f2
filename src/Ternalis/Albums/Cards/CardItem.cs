namespace Ternalis;

/// <summary>The player's copies of a card. Each card shows one of the game's toys.</summary>
public sealed class CardItem
{
    /// <summary>Index in the group.</summary>
    public int id;
    public int systemID;

    /// <summary>Copies found.</summary>
    public int num;

    /// <summary>Number of rewards taken.</summary>
    public int rewardNum;
}
