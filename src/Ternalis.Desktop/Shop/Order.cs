namespace Ternalis.Desktop.Shop;

internal sealed class Order
{
    public string Id = "";
    public string Product = ""; // the store's id
    public string Player = ""; // account that paid; empty: a guest, who may have an account now
    public string Note = ""; // data that the game passed with the order
    public long PaidAt; // milliseconds since 1970, UTC; 0 if the clock wasn't set
    public bool IsDelivered; // confirmed by the game
}
