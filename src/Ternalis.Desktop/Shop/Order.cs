namespace Ternalis.Desktop.Shop;

/// <summary>Something that the player has paid for.</summary>
internal sealed class Order
{
    public string Id = "";

    /// <summary>The store's own id.</summary>
    public string Product = "";

    /// <summary>What the game gave along.</summary>
    public string Note = "";

    /// <summary>Milliseconds since 1970, UTC; 0: the clock had lost its time.</summary>
    public long PaidAt;

    /// <summary>The game has told that the goods arrived.</summary>
    public bool IsDelivered;
}
