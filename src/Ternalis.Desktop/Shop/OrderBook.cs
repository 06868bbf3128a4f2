using System.Globalization;
using Brevonet;
using Diorama;

namespace Ternalis.Desktop.Shop;

/// <summary>Orders, and the pocket money that pays for them, in hundredths. An order is on disk before the game learns that it was paid.</summary>
internal sealed class OrderBook
{
    private const int FirstMoney = 100;
    private const int MoneyOfADay = 25;
    private const int MostMoney = 3000;

    private readonly StoredRecord<Orders> _file = new("Services/orders.json");

    // Orders that are being reported to the game.
    private readonly HashSet<string> _onTheirWay = [];

    // The game was killed or couldn't accept them.
    public IEnumerable<Order> Undelivered => _file.Value.Paid.Where(order => !order.IsDelivered && !_onTheirWay.Contains(order.Id));

    public IEnumerable<string> Products => Mine.Select(order => order.Product).Distinct();

    public int Money => _file.Value.Money;

    private IEnumerable<Order> Mine => _file.Value.Paid.Where(static order => order.Player.Length == 0 || order.Player == GlobalData.LoginUserID);

    private static bool IsClockSet => Clock.Wall >= Moments.Earliest;

    public string DescribeMoney() // such as "Pocket money: ¤  1.25"
    {
        var sign = ConfigMgr.Instance.dicShopMessage.Values.First(row => row.MonetaryUnit.Length > 0).MonetaryUnit;
        return Texts.Get("Purchase.Balance").Replace("XX", $"{sign}  {Texts.Price((Money / 100m).ToString("0.00", CultureInfo.InvariantCulture))}");
    }

    public void Earn()
    {
        if (!GameDay.IsNew(GameDay.Today, _file.Value.Day)) // only the first win of a day earns money
            return;
        _file.Value.Day = GameDay.Today;
        _file.Value.Money = Math.Max(Money, Math.Min(MostMoney, Money + MoneyOfADay));
        _file.Save();
    }

    // Days with a win.
    public int DaysUntil(int price) => Math.Max(0, (price - Money + MoneyOfADay - 1) / MoneyOfADay);

    public void Pay(Order order, int price)
    {
        _file.Value.Money -= price;
        order.PaidAt = IsClockSet ? Clock.Wall.ToUnixTimeMilliseconds() : 0;
        order.Player = GlobalData.LoginUserID;
        _onTheirWay.Add(order.Id);
        _file.Value.Paid.Add(order);
        _file.Save();
    }

    public void Arrive(string id) => _onTheirWay.Remove(id); // the game has received the order

    public void Deliver(string id)
    {
        if (_file.Value.Paid.Find(order => order.Id == id) is not { } delivered)
            return;
        delivered.IsDelivered = true;
        _file.Save();
    }

    /// <summary>When the player's subscription ends or ended; null if he never bought it on this computer.</summary>
    public DateTimeOffset? EndOf(string product, int days)
    {
        DateOrders();
        return Mine.Where(order => order.Product == product).Aggregate((DateTimeOffset?)null, (end, order) =>
        {
            var paid = order.PaidAt == 0 ? Clock.Wall : DateTimeOffset.FromUnixTimeMilliseconds(order.PaidAt);
            return (end > paid ? end.Value : paid).AddDays(days); // buying it again while it runs extends it
        });
    }

    // Orders paid while the clock wasn't set start when it has been set.
    private void DateOrders()
    {
        if (!IsClockSet || _file.Value.Paid.TrueForAll(static order => order.PaidAt != 0))
            return;
        foreach (var order in _file.Value.Paid.Where(static order => order.PaidAt == 0))
            order.PaidAt = Clock.Wall.ToUnixTimeMilliseconds();
        _file.Save();
    }

    internal sealed class Orders
    {
        public List<Order> Paid = [];
        public int Money = FirstMoney;

        public int Day; // the last day with a reward, as counted by GameDay.Today
    }
}
