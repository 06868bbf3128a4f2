namespace Ternalis;

/// <summary>The player's copies of a card. Each card shows one of the game's toys.</summary>
public sealed class CardItem
{
    public int id;
    public int systemID;

    /// <summary>Copies found.</summary>
    public int num;

    public int rewardNum;
}
