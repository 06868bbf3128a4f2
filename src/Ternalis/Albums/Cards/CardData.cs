namespace Ternalis;

public sealed class CardData
{
    /// <summary>Version of the table when the album was created.</summary>
    public int version;
    public List<CardSystem> systemList = [];
}
