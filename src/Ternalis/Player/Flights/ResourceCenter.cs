/*
 * Keeps the display of lives and coins up to date. Messages about the purse refresh the part
 * concerned, and OnFrame refreshes everything once a second for the countdowns. Both lead to
 * ShowLives and ShowCoins, which read the player's current values. Separately, GameControl.Landed
 * makes an icon pop when something arrives at it.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI;

namespace Ternalis;

/// <summary>Shows lives and coins in those labels and pictures that the layout has; all of them are optional.</summary>
public sealed class ResourceCenter : Component
{
    /// <summary>
    /// Largest distance, in world units, at which a landing place still counts as an icon's own.
    /// </summary>
    private const float Near = 0.1f;

    private Label? _lives;
    private Label? _countdown;
    private Label? _hours;
    private RunningNumber? _coins;
    private Picture? _icon;
    private UiNode? _coinIcon;
    private Node? _more;
    /// <summary>
    /// Null until lives are first shown, so that the first call sets the page and the icon in
    /// either case.
    /// </summary>
    private bool? _showsInfinite;
    private bool _isMasked;
    /// <summary>
    /// The whole second of the last refresh in OnFrame.
    /// </summary>
    private long _second;

    protected override void OnAdded()
    {
        _lives = Node.Find("TxtHp") as Label;
        _countdown = Node.Find("TxtCountDown") as Label;
        _hours = Node.Find("TxtHours") as Label;
        _coins = Node.Find("TxtCoin") is Label coins ? RunningNumber.Of(coins) : null;
        _icon = Node.Find("HpIcon") as Picture;
        _coinIcon = Node.Find("CoinIcon") as UiNode;
        _more = Node.Find("HPAdd");

        this.Listen(PurseMessages.LivesAdded, ShowLives);
        this.Listen(PurseMessages.LivesChanged, ShowLives);
        this.Listen(PurseMessages.CoinsChanged, ShowCoins);
        // Changes that come while masked aren't shown; the call after unmasking catches up with
        // them.
        this.Listen(HomeMessages.Mask, isMasked =>
        {
            _isMasked = isMasked;
            ShowLives();
        });
        // A plain event, so OnRemoved has to unsubscribe; otherwise GameControl would keep calling
        // this component.
        GameControl.I.Landed += Welcome;
        Refresh();
    }

    public void Refresh()
    {
        ShowLives();
        ShowCoins();
    }

    protected override void OnFrame(float delta)
    {
        // The countdowns change once a second.
        var second = (long)Clock.AlwaysNow;
        if (second == _second)
            return;
        _second = second;
        Refresh();
    }

    protected override void OnRemoved() => GameControl.I.Landed -= Welcome;

    // Hours and minutes, rounded up.
    private static string InfiniteTime()
    {
        // The added minute does the rounding: 1:59:30 becomes 2:00:30 and is shown as "02:00".
        // Total hours let the time exceed a day.
        var left = Player.InfiniteHpEnd - TimeUtil.DeviceNow + TimeSpan.FromMinutes(1);
        return $"{(int)left.TotalHours:00}:{left.Minutes:00}";
    }

    private void ShowLives()
    {
        // This also stops the refresh of each second, so the prize isn't revealed early.
        if (_isMasked) // by the wheel, which gives its prize before it turns
            return;
        var isInfinite = Player.IsInfinite_HP_Value;
        _lives?.Active = !isInfinite;
        _lives?.Text = $"{Player.HpValue}";
        _countdown?.Text = isInfinite ? InfiniteTime() : TimeUtil.GetLastHpTime();
        _hours?.Text = Texts.Get("Time.Hours").Replace("XX", ""); // such as " h", after the number
        _more?.Active = Player.HpValue < Player.MAX_HP() && !Player.HideVideoBtn;
        // The texts above change often, but the page and the icon only when the kind of lives
        // does.
        if (isInfinite == _showsInfinite)
            return;
        _showsInfinite = isInfinite;
        Node.State("Lives")?.Page = isInfinite ? "endless" : "counted";
        _icon.SetSprite(isInfinite ? "prop_2002" : "hp", isInfinite ? UIAtlasName.UIAtlas_Prop : "main");
    }

    /// <summary>
    /// Leaves out coins still in flight, though the player already owns them, so the number rises
    /// as they land.
    /// </summary>
    private void ShowCoins() => _coins?.Show(Player.Coins - CoinFlight.Coins);

    /// <summary>
    /// Landed reports every arrival, including those at other counters, so the place decides which
    /// icon pops.
    /// </summary>
    private void Welcome(Vector3 place)
    {
        foreach (var icon in new[] { _icon, _coinIcon })
            if (icon is not null && Vector3.Distance(icon.Middle, place) < Near)
                icon.Pop();
    }
}
