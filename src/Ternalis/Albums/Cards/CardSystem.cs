namespace Ternalis;

public sealed class CardSystem
{
    public int id; // index in the album, and id in the table
    public string name = "";
    public int itemNum = 6; // cards in the complete group
    public int rewardNum; // 1 once the group's reward has been taken
    public List<CardItem> cardList = [];

    public int Owned => cardList.Count(card => card.num > 0);
}
