namespace Ternalis.Desktop.Shop;

internal sealed class Order
{
    public string Id = "";

    /// <summary>The store's product id.</summary>
    public string Product = "";

    /// <summary>Data that the game passed with the order.</summary>
    public string Note = "";

    /// <summary>Milliseconds since 1970, UTC; 0 if the clock wasn't set.</summary>
    public long PaidAt;

    /// <summary>True when the game has confirmed the delivery.</summary>
    public bool IsDelivered;
}
