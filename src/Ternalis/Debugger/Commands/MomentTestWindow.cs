/*
 * Raises moments of the running game by hand: the end of a level, an offer, the ad feed or a bare
 * message. Each button gives its action to Close, which hides the console and then runs it.
 * Nothing is drawn until the game has been entered, and the level section needs a level on screen
 * as well.
 */
using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using VyrSDK;

namespace CommonGameModule.Debugger;

public sealed class MomentTestWindow : ScrollableDebuggerWindowBase
{
    private static readonly (string Name, Action Raise)[] InLevel =
    [
        ("The level is won", static () => GameControl.I.OnGameSuccess()),
        ("The time is up", static () => GameControl.I.OnGameTimeout()),
        ("The row is full", static () => GameControl.I.SlotReadyToFail()),
        ("The player gives up", static () => GameControl.I.OnGameFail()),
        ("The player goes home", static () => GameControl.I.GoBackHomeUI(true)),
    ];

    private static readonly (string Name, Action Raise)[] InRingToss =
    [
        ("The level is won", static () => GameControl.I.WinRings()),
        ("The level is lost", static () => GameControl.I.LoseRings()),
        ("The player goes home", static () => GameControl.I.GoBackHomeUI(true)),
    ];

    private static readonly PopMomentType[] Offers = Enum.GetValues<PopMomentType>();

    /// <summary>
    /// Kept between draws, because the text field edits it in place.
    /// </summary>
    private string _message = GameEvent.CHECK_GAME_PROGRESS;
    /// <summary>
    /// The feed's node stays referenced after it is destroyed, so it is read through OrNull, which
    /// decides between Show and Hide.
    /// </summary>
    private Node? _feed;

    protected override void DrawScrollableContent()
    {
        if (!MineGameMain.EnterGame)
            return;
        if (GameControl.I.SceneState == SceneState.Game)
        {
            BeginSection("Level");
            // The two kinds of level end through different methods, so the list follows the game
            // type.
            foreach (var (name, raise) in GameControl.I.GameType == GameType.Ring ? InRingToss : InLevel)
                if (DebugGui.Button(name))
                    Close(raise);
            EndSection();
        }

        BeginSection("Moments for offers");
        foreach (var moment in Offers)
            if (DebugGui.Button($"{moment}"))
                Close(() => Models.Get<PopGiftModel>().CallEvent(moment, PropType.MAGNET));
        EndSection();

        BeginSection("A list's place for advertising");
        if (DebugGui.Button(_feed.OrNull() is null ? "Show" : "Hide"))
            Close(TurnFeed);
        EndSection();

        BeginSection("Any message without arguments");
        DebugGui.Edit("message", ref _message);
        // Close runs the action before it returns, so the text sent is the one in the field now.
        if (DebugGui.Button("Send"))
            Close(() => new Message(_message).Send());
        EndSection();
    }

    // Turns the ad feed on or off. Its content depends on the device's settings.
    private void TurnFeed()
    {
        if (_feed.OrNull() is { } shown)
        {
            AdsManager.Instance.RemoveInformationFlow(1);
            shown.Destroy();
            return;
        }
        // The node is created under the popup layer first, because the ads manager is handed the
        // place to show the feed in.
        _feed = Assets.Now<Template>(AdsManager.FeedLayout)!.Create(UIModule.GetUINode(EUINode.UIPopup));
        AdsManager.Instance.ShowInformationFlow((UiNode)_feed);
    }

    // Hides the console, so that the tester sees the result.
    private static void Close(Action raise)
    {
        // The console may be missing; the action runs all the same.
        DebuggerSystem.I?.ShowFullWindow = false;
        raise();
    }
}
