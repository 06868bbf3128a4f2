namespace Ternalis;

public sealed class CardData
{
    public int version; // of the table when the album was created
    public List<CardSystem> systemList = [];
}
