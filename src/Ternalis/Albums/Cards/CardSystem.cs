namespace Ternalis;

public sealed class CardSystem
{
    /// <summary>Index in the album, and id in the table.</summary>
    public int id;
    public string name = "";

    /// <summary>Cards in the complete group.</summary>
    public int itemNum = 6;

    /// <summary>1 once the group's reward has been taken.</summary>
    public int rewardNum;
    public List<CardItem> cardList = [];

    public int Owned => cardList.Count(card => card.num > 0);
}
