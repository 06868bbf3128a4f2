namespace Ternalis;

/// <summary>A card: one of the game's toys, of which the player collects copies.</summary>
public sealed class CardItem
{
    /// <summary>Its place in the group.</summary>
    public int id;
    public int systemID;

    /// <summary>Copies found.</summary>
    public int num;

    /// <summary>Rewards taken.</summary>
    public int rewardNum;
}
