namespace Ternalis;

// The player's copies of a card. Each card shows one of the game's toys.
public sealed class CardItem
{
    public int id;
    public int systemID;
    public int num; // copies found
    public int rewardNum;
}
