using Ternalis;
using Ternalis.UI.MineGameMain;

namespace Workshop.Play.Wild;

/// <summary>Checks that coins are spent only for something that the player gets at once, and that a win pays.</summary>
internal sealed class Purse
{
    private const int BoughtSeconds = 60;
    private const int ReturnedObjects = 3;

    private readonly Watch _watch;
    private Belongings _before = null!;
    private int _wins;

    public Purse(Watch watch)
    {
        _watch = watch;
        LevelMessages.Won.Listen(() => _wins++);
    }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    // Before every frame, since changes between two frames don't come from the game.
    public void Open() => (_before, _wins) = (Belongings.Now(), 0);

    public void Check() // call it after every frame
    {
        var now = Belongings.Now();
        _watch.Expect("Who pays gets something for it.", now.Coins >= _before.Coins || IsWorth(_before.Coins - now.Coins, now), 0, () => $"{_before}\n{now}");
        _watch.Expect("A win pays, and leads to the next level.", _wins == 0 || IsWin(now), 0, () => $"{_before}\n{now}");
    }

    private bool IsWorth(int price, Belongings now) =>
        price == Settings.TimeReviveCoin && now.Seconds >= _before.Seconds + BoughtSeconds
        || price == Settings.BackReviveCoin && now.InRow <= _before.InRow - ReturnedObjects && !Slots.fail
        || price == Player.getPropConfig((int)PropType.HP)!.price && now.Lives == Player.MAX_HP()
        // A lucky card may contain anything.
        || price == Player.GetFlipGiftConfig().price && Windows.GetUI<FlipCardUI>() is not null
        || ConfigMgr.Instance.dicProps.Values.Any(prop =>
            prop.wholesalePrice is [var count, var packPrice, ..] && packPrice == price && now.Props.GetValueOrDefault(prop.id) == _before.Props.GetValueOrDefault(prop.id) + count)
        || ConfigMgr.Instance.dicExchange.Values.Any(row =>
            row.CostPropID == (int)PropType.Coin && row.CostPropCount == price && now.Props.GetValueOrDefault(row.AwardPropID) == _before.Props.GetValueOrDefault(row.AwardPropID) + row.AwardPropCount);

    private bool IsWin(Belongings now) =>
        _wins == 1 && now.Level == _before.Level + 1 && now.Coins >= _before.Coins + Player.GetLevelCfgByID(_before.Level).coin
        // Every third win in a row may give endless lives.
        && (now.Lives == Math.Min(_before.Lives + 1, Player.MAX_HP()) || Player.IsInfinite_HP_Value);

    private sealed record Belongings(int Level, int Coins, int Lives, int Seconds, int InRow, Dictionary<int, int> Props)
    {
        public static Belongings Now() => new(Player.CurLevel, Player.Coins, Player.HpValue, GameControl.I.GameProgressTime, Slots.Row.Items.Count,
            Player.OwnedProps.ToDictionary(prop => prop.PropId, prop => prop.Count));
    }
}
