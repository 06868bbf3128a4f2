/*
 * Checks the shows that reward players, the breaks between levels and the advertisements placed in
 * lists. Requests go through AdsManager.Instance, and rewarded ones put their callbacks into
 * _answers, which the tests compare in order. App.Advance moves the program's time even while
 * App.IsSuspended holds the game's Clock still, so a show can run to its end during a standstill.
 * One test replaces the Android calls with fixed answers to check the layout of a place.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class AdsTests
{
    /// <summary>
    /// Reports the same show that Ask requests, whose callback receives the flag "1".
    /// </summary>
    private const string Watched = """{"videoFlag":"1","result":"0"}""";

    /// <summary>
    /// One entry for each callback, in order of arrival, so a double payment appears as an extra
    /// entry.
    /// </summary>
    private readonly List<(string Flag, bool IsDue)> _answers = [];

    [Fact]
    public void A_show_watched_to_its_end_pays_once_while_the_game_stands_still()
    {
        using var game = new DesktopGame();
        Ask();
        Assert.True(App.AdvanceUntil(() => App.IsSuspended));
        var before = Clock.Now;
        App.Advance(3);
        // An impatient Enter doesn't press the cross.
        Pilot.Hit(Key.Enter);
        App.Advance(1.9);
        // After 4.9 seconds the show still runs: the game's clock hasn't moved, and neither time
        // nor the Enter key has brought an answer.
        Assert.Equal(before, Clock.Now);
        Assert.Empty(_answers);

        App.Advance(0.5);
        // A further message about the same show must not pay a second time.
        SDKMessage.Send("afterVideo", Watched);
        App.Advance(1);
        Assert.Equal([("1", true)], _answers);
        Assert.False(App.IsSuspended);
        Assert.True(Clock.Now > before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_show_left_early_pays_nothing_and_the_next_one_can_be_watched(bool byKey)
    {
        using var game = new DesktopGame();
        Ask();
        // Four seconds are too short for the reward, whereas the six given to the second show are
        // enough.
        App.Advance(4);
        if (byKey)
            Pilot.Hit(Key.Escape);
        else
            Pilot.Tap(UiRoot.Of(UiLayer.System).First<Gauge>()!.Parent!.Parent!.Named<Button>("BtnClose")!);
        App.Advance(0.5);
        Assert.Equal([("1", false)], _answers);

        Ask();
        App.Advance(6);
        Assert.Equal([("1", false), ("1", true)], _answers);
    }

    [Fact]
    public void A_show_closed_before_all_toys_have_come_leaves_none_in_the_game()
    {
        using var game = new DesktopGame();
        Ask();
        // One long frame starts the show and Escape ends it at once. The following frames of 0.3
        // seconds give late toys time to appear, which must not happen.
        App.Step(0.3);
        Pilot.Hit(Key.Escape);
        App.Advance(1.5, frame: 0.3);
        Assert.Equal([("1", false)], _answers);
        Assert.DoesNotContain(UiRoot.Of(UiLayer.UIMain).Children, static node => node.Name == "Dancer");
    }

    [Fact]
    public void A_second_request_gets_no_reward_for_the_first_ones_show()
    {
        using var game = new DesktopGame();
        Ask();
        AdsManager.Instance.ShowVide(VideFlag.Flag3, (flag, isDue) => _answers.Add((flag, isDue)));
        App.Advance(6);
        // The second request is refused at once, so its answer comes first. The show that was
        // running still pays only its own request.
        Assert.Equal([("2", false), ("1", true)], _answers);
    }

    [Theory]
    [InlineData("{\"Interstitials\":true}", false, true)]
    [InlineData("{}", false, false)]
    [InlineData("{\"Interstitials\":true}", true, false)]
    public void Breaks_come_where_they_are_switched_on_and_not_bought_off(string settings, bool areAdsRemoved, bool isShown)
    {
        using var game = new DesktopGame(settings);
        var closed = 0;
        AdsManager.Instance.InterstCloseCallBack += () => closed++;
        if (areAdsRemoved)
            AdsManager.Instance.SetRemoveAds_M();
        App.Advance(3);
        // Stands for a paused level. The break suspends the game by other means and must leave
        // this scale at 0 when it ends.
        Clock.Scale = 0;

        AdsManager.Instance.ShowInterst(true);
        App.Step();
        Assert.Equal(isShown, App.IsSuspended);
        App.Advance(4);
        // The callback runs only for a break that was shown; a refused one doesn't report a close.
        Assert.Equal(isShown ? 1 : 0, closed);
        // A level that was paused before stays paused.
        Assert.Equal((false, 0), (App.IsSuspended, Clock.Scale));
    }

    [Fact]
    public void The_sixth_win_brings_a_break_on_the_way_home()
    {
        using var game = new DesktopGame("""{"Interstitials":true}""");
        App.AdvanceUntil(() => GameControl.I.GameState == GameState.Gaming);
        Models.Get<GameModel>().CurLevel = 21;
        // Five wins are reported as events and the sixth is played out by OnGameSuccess, which
        // alone brings no break. The break comes with the tap that leaves the win window.
        for (var i = 0; i < 5; i++)
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_Win_Home);
        GameControl.I.OnGameSuccess();
        App.Advance(3);
        Assert.False(App.IsSuspended);

        Pilot.Tap(GameFrameEntry.GetModule<UIModule>().GetUI<UI.MineGameMain.GameStarUI>()!.Get("BtnStart"));
        Assert.True(App.AdvanceUntil(() => App.IsSuspended, 1));
        App.Advance(4);
        // After the break the way home goes on to the preparation of the next level.
        Assert.Equal((false, nameof(GamePrepareState)), (App.IsSuspended, GameControl.I.GetGameState()));
    }

    [Fact]
    public void Bought_freedom_from_ads_outlives_a_kill_and_a_damaged_file()
    {
        using var game = new DesktopGame();
        AdsManager.Instance.SetRemoveAds_M();
        // The file is overwritten between the two runs, so the purchase has to be recovered from
        // elsewhere than its content.
        game.Restart(between: () => File.WriteAllText(game["Services/installation.json"], "#!"));
        Assert.True(AdsManager.Instance.IsOpenRemoveAds_Override());

        // Withdrawing the purchase must last as well; a copy that survived would bring it back
        // after the restart.
        AdsManager.Instance.SetRestoreAdsStatic_Override();
        game.Restart();
        Assert.False(AdsManager.Instance.IsOpenRemoveAds_Override());
    }

    [Fact]
    public void A_list_keeps_a_place_for_a_toy_that_stays_there_when_the_window_changes()
    {
        using var game = new DesktopGame("""{"FeedAds":true}""");
        var place = MakePlace();
        Assert.Equal(0, AdsManager.Instance.ShowInformationFlow(place));
        AssertCovered(place);

        // The new shape moves the place on the screen, and the toy has to follow it.
        Pilot.Resize(1600, 1200);
        App.Advance(1);
        AssertCovered(place);
        AdsManager.Instance.SetAdsVisibleStatic(1, false);
        // Hiding keeps the toy as an inactive child, while removing takes it out by the next
        // frame.
        Assert.False(Assert.Single(UiRoot.Of(UiLayer.System).Children).Active);
        AdsManager.Instance.RemoveInformationFlow(1);
        App.Step();
        Assert.Empty(UiRoot.Of(UiLayer.System).Children);
        AdsManager.Instance.SetRemoveAds_M();
        // With advertisements bought off, no place is filled and -1 is returned.
        Assert.Equal(-1, AdsManager.Instance.ShowInformationFlow(place));
    }

    /// <param name="status">What the device will draw.</param>
    /// <param name="seen">The visible parts of the place.</param>
    [Theory]
    [InlineData(0, "PictureRect")]
    [InlineData(1, "PictureMask")]
    [InlineData(2, "PictureMask FooterRect")]
    [InlineData(3, "PictureRect Title FooterRect")]
    public void A_place_shows_only_what_no_advertisement_covers(int status, string seen)
    {
        using var game = new DesktopGame();
        var removed = new List<int>();
        // These answers replace the device: it reports the given status, shows under index 7 and
        // records what is removed.
        AndroidClass.Answer("getAdsStatusStatic", (int scene, int id) => status);
        AndroidClass.Answer("showAdsStatic", (int scene, int id, int[] rootRect, int[] pictureRect, int[] footerRect, int[] titleColor, int[] actionBackgroundColor, int[] actionColor) => 7);
        AndroidClass.Answer("removeAdsWidgetStatic", (int index) => removed.Add(index));
        var place = MakePlace();
        Assert.Equal(status == 0 ? -1 : 7, AdsManager.Instance.ShowInformationFlow(place));
        Assert.Equal(seen, Seen());

        // Result 2 leaves everything as it is. Result 3 takes the advertisement away by its index
        // 7, if one was shown, and the place shows its own picture again.
        AdsManager.Instance.requestGameOverBigAdsCallback("""{"result":2}""");
        Assert.Equal(seen, Seen());
        AdsManager.Instance.requestGameOverBigAdsCallback("""{"result":3}""");
        Assert.Equal(status == 0 ? [] : [7], removed);
        Assert.Equal("PictureRect", Seen());

        // A part counts as seen if it is active and not fully transparent. The array fixes the
        // order in which the names in the test data must stand.
        string Seen() => string.Join(' ', ((string[])["PictureRect", "Title", "PictureMask", "FooterRect"])
            .Where(name => place.Named<UiNode>(name) is { IsActiveInTree: true, Color.A: > 0 }));
    }

    private static UiNode MakePlace() => (UiNode)Assets.Now<Template>(AdsManager.FeedLayout)!.Create(UIModule.GetUINode(EUINode.UIPopup));

    private static void AssertCovered(UiNode place)
    {
        // The toy lies in the system layer and not inside the place, so their centres are compared
        // on the screen, with less than 2 units between them. The step lets it catch up first.
        App.Step();
        var toy = (UiNode)Assert.Single(UiRoot.Of(UiLayer.System).Children);
        Assert.True(Vector2.Distance(place.ToScreen(place.Rect.Center), toy.ToScreen(toy.Rect.Center)) < 2);
    }

    /// <summary>
    /// Flag2 comes back as "1" and Flag3 as "2", which is how the tests tell two requests apart.
    /// </summary>
    private void Ask() => AdsManager.Instance.ShowVide(VideFlag.Flag2, (flag, isDue) => _answers.Add((flag, isDue)));
}
