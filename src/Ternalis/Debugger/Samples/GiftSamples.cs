/*
 * Supplies samples of the gift, wheel, box and card windows, mostly at home and one in a level.
 * Many entries set the state a window shows just before opening it, and the times tell how long an
 * animation runs before the sample is ready. These state changes go to shared models and the
 * player, so they outlast the window.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class GiftSamples : SubjectSamples
{
    private const int SignDay = 4;
    private const float SignTime = 1.9f; // seconds until just before the day's gift opens
    private const float SpinTime = 4; // seconds until the wheel has stopped and its award is flying
    private const float ChestTime = 0.5f; // seconds until the chest is open and its prizes are flying
    private const float FlipTime = 5; // seconds until the cards have been dealt

    /// <summary>
    /// Builds a new list on each read, so a window that changes its prizes can't affect a later
    /// sample.
    /// </summary>
    private static List<PropData> Prizes => [new() { PropId = 2001, Count = 80 }, new() { PropId = 3005, Count = 1 }, new() { PropId = 3002, Count = 1 }];

    private static async Task FillLevelBox()
    {
        // The window must be ready before its text and bar are set. Both are written by hand and
        // have to agree: 7 of 10 is a fill of 0.7.
        var box = Windows.Show<LevelBoxReadyUI>();
        await box.Await();
        (box.ChestFillText.Text, box.ChestProgressFill.Fill) = ("7/10", 0.7f);
    }

    public override IReadOnlyList<WindowSample> InLevel => [new("GameFailUI")];

    /// <summary>
    /// Built anew on each read. The wheel appears twice, first left to spin for SpinTime and then
    /// with the day's draw count set to 2 beforehand.
    /// </summary>
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("SignUI", static () => SignUI.Open(GameControl.I.GetSignData(SignDay)!), SignTime),
        new("FTurntableUI", static () => FUIManager.Instance.Show<FTurntableUI>(), SpinTime),
        new("FTurntableUI", static () => { Models.Get<TurntableModel>().TodayLuckDrawNumber = 2; FUIManager.Instance.Show<FTurntableUI>(); }),
        new("TurnTableBoxUI", static () => { Models.Get<TurntableModel>().OpenBoxCount = Models.Get<TurntableModel>().OpenBoxNeeded; TurnTableBoxUI.Open(); }),
        new("CollecBoxUI", static () => CollecBoxUI.Open(isLevelChest: false, Prizes), ChestTime),
        new("ReturnGiftUI", static () => ReturnGiftUI.Open()),
        new("GiftOpenUI", static () => GiftOpenUI.Open()),
        new("FlipCardUI", static () => FlipCardUI.Open(), FlipTime),
        new("FlipCardUI", TakeCard, FlipTime + 2),
        new("MagicBoxInfoUI", static () => { Player.MagicBoxLevel = 3; MagicBoxInfoUI.Open(null); }),
        new("ActivityMenuUI", static () => { Activities.CurrentContinuousCount = 2; ActivityMenuUI.Open(); }),
        new("LevelBoxReadyUI") { Prepare = FillLevelBox },
        new("GameWinUI"),
        new("OpenBoxUI", static () => OpenBoxUI.Open(isLevelBox: false)),
    ];

    // The first card is free.
    private static void TakeCard()
    {
        var window = FlipCardUI.Open();
        // Clicks 5.5 seconds after opening, half a second after the cards are dealt. The sample's
        // time is 7 seconds, which leaves 1.5 for the card to turn.
        new Timeline().CallAt(FlipTime + 0.5f, () =>
        {
            // The window may have been closed before the click is due. If no ClickBtn is found,
            // nothing is clicked.
            if (!window.IsDisposed)
                window.Get("Panel").All<Button>().FirstOrDefault(static button => button.Name == "ClickBtn")?.Click();
        });
    }
}
