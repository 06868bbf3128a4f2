using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>The last chance to continue: shows what would be lost, and repeats the refused offer.</summary>
public sealed class LoseUI : RescueUI
{
    private const int RowLength = 3;

    public LoseUI() => CloseAnim = EUIAnim.ScaleOut;

    protected override int Price => args.Length > 1 ? GetArg<int>(1) : Settings.BackReviveCoin;

    public static void Open(Action rescue, int price) => ShowInTurn<LoseUI>([rescue, price]); // the rescue also takes the coins

    public override void OnInitialized()
    {
        base.OnInitialized();
        var stars = GameControl.I.GameProgressTime > 0 ? 1 : 0;
        var costsLife = GameControl.I.Run.IsPaid;
        Get<Label>("TxtStarNum").Text = $"{stars}";
        Get("PnlStar").Active = stars > 0 || !costsLife;
        sceneObject.State("Stars")!.Page = stars > 0 ? "counted" : "open"; // with no time left, nobody knows how many
        Get("PnlLife").Active = costsLife;
        Get("PnlStreak").Active = Player.MagicBoxLevel > 0;
        FoundBadges.Show(Get("PnlCoinCollect"), Get("PnlModelCollect"), Get("PnlFirecrackers"));
        FillRows();
    }

    protected override void GoOn() => GetArg<Action>(0)?.Invoke();

    protected override void GiveUp() => GameControl.I.OnGameFail();

    protected override void Reopen() => ShowInTurn<LoseUI>(args);

    // Half of the losses move to a second row if there are too many for one.
    private void FillRows()
    {
        var losses = Get("PnlProp").Children.OfType<UiNode>().Where(loss => loss.Active).ToList();
        if (losses.Count <= RowLength)
            return;
        sceneObject.State("Rows")!.Page = "two";
        foreach (var loss in losses.Skip((losses.Count + 1) / 2))
            loss.SetParent(Get("PnlMore"));
    }
}
