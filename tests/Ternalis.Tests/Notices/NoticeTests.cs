/*
 * Checks what the game tells the player over its windows: toasts, floating messages, questions,
 * the line about healthy play, the age button, red dots and rays. Each test opens its own Game,
 * triggers the notice through the game's own entry points, advances the App so that animations and
 * loading can run, and then reads the result from the UI tree. Platform answers are set through
 * AndroidClass before the code that asks for them runs.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Tools;
using Diorama.Ui;
using GFCode;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Tests.Notices;

public sealed class NoticeTests
{
    [Fact]
    public void Messages_stand_above_each_other_and_the_fourth_pushes_the_first_out()
    {
        using var game = Game.AtHome();
        foreach (var text in new[] { "one", "two", "three" })
            Toast.Instance.Show(text);
        App.Advance(1);
        // Row 0 is the lowest: a new message comes in at the bottom and lifts the older ones.
        Assert.Equal([(2, "one"), (1, "two"), (0, "three")], Messages());

        Toast.Instance.FShow("four");
        App.Advance(0.5);
        // Only three rows exist, so "one" leaves after 1.5 seconds because of "four", not because
        // its time is up.
        Assert.Equal([(2, "two"), (1, "three"), (0, "four")], Messages());
        App.Advance(2.5);
        Assert.Empty(Messages());
    }

    [Fact]
    public void Floating_messages_use_a_row_again_once_it_is_free()
    {
        using var game = Game.AtHome();
        var window = Windows.Screen.Open(ToastTipUI.Open("one"));
        window.AddMessage("two");
        Assert.Equal([("one", 100), ("two", 0)], Rows());
        App.Advance(2.5);
        Assert.Empty(Rows());
        // Counted while the rows are hidden. An equal count afterwards shows that "three" took
        // over a hidden row instead of adding another.
        var before = window.sceneObject.Children.Count;
        window.AddMessage("three");
        Assert.Equal([("three", 0)], Rows());
        Assert.Equal(before, window.sceneObject.Children.Count);

        // A label sits two levels below its row, and rows out of use stay in the tree as inactive
        // nodes, hence the filter.
        IEnumerable<(string, float)> Rows() =>
            from label in window.sceneObject.All<Label>()
            let row = (UiNode)label.Parent!.Parent!
            where row.Active
            select (label.Text, row.Spot.Y);
    }

    [Fact]
    public void An_answer_may_lead_to_the_next_question()
    {
        using var game = Game.AtHome();
        // The second question is asked from inside the answer to the first, while that alert is
        // still up. Closing it after the callback would take the new question away too. The second
        // answer does nothing, so the next click closes the alert.
        Toast.Instance.FShowAlert(new DialogInfo { onSure = () => Toast.Instance.FShowAlert(new DialogInfo { onSure = static () => { } }) });
        Game.Until(() => FUIManager.Instance.Get<FAlertUI>()!.IsLoaded);
        var alert = FUIManager.Instance.Get<FAlertUI>()!;
        alert.Get<Button>("btn_confirm").Click();
        Assert.Same(alert, FUIManager.Instance.Get<FAlertUI>());
        alert.Get<Button>("btn_confirm").Click();
        Assert.Null(FUIManager.Instance.Get<FAlertUI>());
    }

    [Theory]
    [InlineData("BtnSetting")]
    [InlineData("CoinAdd")]
    public void In_mainland_China_a_line_about_healthy_play_runs_through_home_once_until_settings_or_shop_open(string way)
    {
        // The language answers are set in the boot callback, because the line is already expected
        // once home is open.
        using var game = Game.AtHome(boot: () =>
        {
            AndroidClass.Answer("getSystemLanguage", () => 1);
            AndroidClass.Answer("getLocaleLanguageCode", () => 1);
        });
        var line = UIModule.GetUINode(EUINode.UIMessage).First<Label>()!;
        var bar = (UiNode)line.Parent!;
        Pilot.Resize(500, 1300);
        App.Step();
        Assert.InRange(bar.ToScreen(bar.Rect.Center).Y, 0, View.WindowSize.Y / 4);
        // Waits until the text stands at the right edge, about to come in. Three seconds later its
        // left edge must be well inside the window.
        Assert.True(App.AdvanceUntil(() => LeftEdge() > View.WindowSize.X - 5, 21));
        App.Advance(3);
        Assert.InRange(LeftEdge(), 0, View.WindowSize.X - 100);
        Assert.True(IsReminded());

        Pilot.Tap(Game.Window<MainMenuUI>()!.Get<Button>(way));
        App.Advance(0.5);
        Assert.False(IsReminded());
        // Asking for the reminder again must not bring it back once settings or shop have been
        // opened.
        AppUserManager.Instance.ShowAntiAddiction(IsTop: false, 0, "", "");
        App.Advance(1);
        Assert.False(IsReminded());

        static bool IsReminded() => Pilot.Texts().Any(text => text.Contains("适度游戏益脑"));

        float LeftEdge() => line.ToScreen(new Vector2(line.Rect.X, 0)).X;
    }

    /// <param name="page">2: the device has a page of its own for it.</param>
    /// <param name="picture">Null: there is no button.</param>
    [Theory]
    [InlineData(0, 0, null)]
    [InlineData(8, 0, 0)]
    [InlineData(12, 0, 1)]
    [InlineData(16, 0, 2)]
    [InlineData(16, 2, null)]
    public void A_button_explains_from_which_age_on_the_game_may_be_played(int level, int page, int? picture)
    {
        using var game = new Game();
        var explained = 0;
        AndroidClass.Answer("getUnderAgeLimitLevelStatic", () => level);
        AndroidClass.Answer("getAppInfoPageVersion", () => page);
        AndroidClass.Answer("showEligibleAgeAlertStatic", () => { explained++; });
        // Any three different sprites will do; the test only compares which index the level picks.
        Sprite[] pictures = [.. new[] { "home", "loading", "rays" }.Select(name => Assets.Now<Sprite>($"textures/{name}")!)];
        var button = new Button("age", UIModule.GetUINode(EUINode.UIMessage)) { Size = new(100) };
        button.Add(new UnderAgeLimitLevel { m_button = button, imgs = pictures });
        App.Step();
        button.Click();
        // The click is made even where the button is hidden, and then must explain nothing.
        Assert.Equal((picture is not null, picture is null ? 0 : 1), (button.Active, explained));
        Assert.Equal(picture is { } index ? pictures[index] : null, button.Sprite);
    }

    [Fact]
    public void A_question_over_a_package_s_windows_closes_with_its_answer()
    {
        using var game = Game.AtHome();
        var answers = new List<string>();
        // With autoClose off, confirming runs onSure but leaves the alert up, so the close button
        // can still be tapped and both answers arrive in order. No cancel action is given, so that
        // button is hidden.
        Toast.Instance.FShowAlert(new DialogInfo { contentInfo = "Lack of gold", onSure = () => answers.Add("sure"), onClose = () => answers.Add("closed"), autoClose = false });
        App.Advance(1.5);
        var alert = FUIManager.Instance.Get<UI.MainMenu.FAlertUI>()!;
        Assert.False(alert.Get<Button>("btn_cancel").Active);
        Pilot.Tap(alert.Get<Button>("btn_confirm"));
        App.Advance(0.5);
        Pilot.Tap((UiNode)alert.Get<UiNode>("windowCloseBtn").First<Button>()!);
        App.Advance(0.5);
        Assert.Equal(["sure", "closed"], answers);
        Assert.Null(FUIManager.Instance.Get<UI.MainMenu.FAlertUI>());
    }

    [Fact]
    public void A_red_dot_shows_only_while_something_is_new()
    {
        using var game = Game.AtHome();
        // Triggers are searched for in the game's own assembly.
        Utility.LibraryUtility.GameLibrary = typeof(NewsTrigger).Assembly.GetName().Name!;
        var dot = new UiNode();
        // The item hangs on the dot's parent, so hiding the dot doesn't switch off the node that
        // carries the item.
        dot.Parent!.Add(new RedDotItem { redDotObj = dot, redDots = [RedDotType.Text_test1] });
        App.Advance(0.1);
        Assert.False(dot.Active);

        // Arguments mean news to the trigger below; the call without them passes null and hides
        // the dot again.
        GameFrameEntry.GetModule<RedDotModule>().NotifyAll((int)RedDotType.Text_test1, new RedDotArgsBase());
        Assert.True(dot.Active);
        GameFrameEntry.GetModule<RedDotModule>().NotifyAll((int)RedDotType.Text_test1);
        Assert.False(dot.Active);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_ray_of_the_level_flies_unless_the_player_went_home_meanwhile(bool goesHome, int rays)
    {
        using var game = Game.AtHome();
        var window = Windows.Screen.Open<RayUI>();
        // The window has children of its own, so only the difference counts as rays.
        var before = window.sceneObject.Children.Count;
        // No frame passes between this message and going home, so the ray is called off before it
        // has flown.
        MsgDispatcher.SendMessage(GameEvent.SendRayUIRay, new Vector3(100, 200, 0));
        if (goesHome)
            LevelMessages.WentHome.Send();
        App.Advance(1);
        Assert.Equal(rays, window.sceneObject.Children.Count - before);
    }

    /// <summary>
    /// Turns heights into row numbers: the distance from the lowest tip, divided by the tip's
    /// height and rounded. A tip two heights above the lowest is in row 2.
    /// </summary>
    private static IEnumerable<(int Row, string Text)> Messages() =>
        from label in UiRoot.Of(UiLayer.UITip).All<Label>()
        let tip = (UiNode)label.Parent!.Parent!
        let lowest = UiRoot.Of(UiLayer.UITip).All<Label>().Min(other => ((UiNode)other.Parent!.Parent!).Spot.Y)
        select ((int)MathF.Round((tip.Spot.Y - lowest) / tip.Size.Y), label.Text);

    [RedDotTrigger("Ternalis", (int)RedDotType.Text_test1)]
    public sealed class NewsTrigger : RedDotTriggerBase
    {
        public override bool ShowRedDot(RedDotArgsBase? args) => args is not null;
    }
}
