namespace Ternalis;

/// <summary>A group of cards.</summary>
public sealed class CardSystem
{
    /// <summary>The group's place in the album, and its row in the table.</summary>
    public int id;
    public string name = "";

    /// <summary>Cards that make the group complete.</summary>
    public int itemNum = 6;

    /// <summary>1 once the reward for the whole group has been taken.</summary>
    public int rewardNum;
    public List<CardItem> cardList = [];

    public int Owned => cardList.Count(card => card.num > 0);
}
