namespace Ternalis;

/// <summary>The player's card album, as it is stored.</summary>
public sealed class CardData
{
    /// <summary>That of the table when the album was made.</summary>
    public int version;
    public List<CardSystem> systemList = [];
}
